// Sends what a person does and shows the answer: the server holds the form.
const main = document.querySelector('main');
const offline = document.querySelector('#offline');
const uploading = document.querySelector('#uploading');
const search = document.querySelector('#search');
const token = document.querySelector('meta[name=csrf]').content;

/** Makes `old` like `fresh` in place, so that the focus, the caret, the scroll position and what is open stay. */
function morph(old, fresh) {
  const wanted = fresh.value;
  for (const { name } of [...old.attributes])
    if (name !== 'open' && !fresh.hasAttribute(name)) old.removeAttribute(name);
  for (const { name, value } of fresh.attributes) if (old.getAttribute(name) !== value) old.setAttribute(name, value);

  const staying = new Set([...fresh.children].map(({ id }) => id));
  for (const child of [...old.children]) if (child.id && !staying.has(child.id)) child.remove();
  // The texts around what has gone are one in the new page.
  old.normalize();
  let next = old.firstChild;
  for (const child of [...fresh.childNodes]) {
    if (next && next.nodeName === child.nodeName && next.id === child.id) {
      if (next.nodeType === Node.ELEMENT_NODE) morph(next, child);
      else if (next.data !== child.data) next.data = child.data;
      next = next.nextSibling;
    } else old.insertBefore(child, next);
  }
  while (next) {
    const gone = next;
    next = next.nextSibling;
    gone.remove();
  }
  if ('checked' in old) old.checked = fresh.checked;
  const isTyping = old === document.activeElement || old.isUnfinished;
  if (!isTyping && 'value' in old && old.value !== wanted) old.value = wanted;
}

/** What a person did, and when: some of it overtakes the rest, or is sent again because the answer got lost. */
function bodyOf(action, path, values) {
  const body = new FormData();
  body.set('do', action);
  body.set('path', path);
  body.set('at', performance.timeOrigin + performance.now());
  for (const value of values) body.append('value', value);
  return body;
}

const headers = { 'x-csrf-token': token };

/** Arrives even if the page is closed meanwhile. Browsers allow that for little only. */
const request = (body) =>
  fetch(location.href, { method: 'POST', body, headers, keepalive: `${body.get('value')}`.length < 10_000 });

/** `fetch` tells nothing of an upload until it has ended. */
const upload = (body) =>
  new Promise((resolve, reject) => {
    const request = new XMLHttpRequest();
    request.open('POST', location.href);
    request.setRequestHeader('x-csrf-token', token);
    request.upload.onprogress = ({ loaded, total }) => {
      offline.hidden = true;
      uploading.hidden = false;
      const bar = uploading.querySelector('progress');
      bar.value = loaded / total;
      // The line may still be busy with it.
      if (loaded === total) bar.removeAttribute('value');
    };
    request.onloadend = () => {
      uploading.hidden = true;
      if (request.status) resolve(new Response(request.response, { status: request.status }));
      else reject();
    };
    request.send(body);
  });

async function post(body) {
  for (;;) {
    try {
      const answer = await (body.get('value') instanceof File ? upload(body) : request(body));
      offline.hidden = true;
      if (!answer.ok) {
        removeEventListener('beforeunload', leave);
        location.reload();
      }
      return await answer.text();
    } catch {
      offline.hidden = false;
      await new Promise((resolve) => setTimeout(resolve, 2000));
    }
  }
}

let queue = Promise.resolve();
let waiting = 0;

/** Requests go out one after another; only the last answer shows, for it knows of all of them. */
function send(action, path, values) {
  waiting++;
  main.ariaBusy = true;
  const body = bodyOf(action, path, values);
  queue = queue.then(async () => {
    const page = await post(body);
    waiting--;
    if (waiting > 0) return;
    main.ariaBusy = false;
    const fresh = document.createElement('main');
    fresh.innerHTML = page;
    morph(main, fresh);
    keepPlace();
  });
  return queue;
}

function lead(place) {
  const control = place.querySelector('input, select, textarea, .list') ?? place.querySelector('button');
  (place.matches('.field, .entry') && control ? control : place).focus({ preventScroll: true });
  place.scrollIntoView();
}

const inputsOf = (field) =>
  [...field.querySelectorAll('input, select, textarea')].flatMap((input) => {
    if (input.type === 'file') return [...input.files];
    return ['checkbox', 'radio'].includes(input.type) && !input.checked ? [] : [input.value];
  });

const isText = (input) => input.matches('textarea, [type=text]');

/** While a year is typed the browser reports 0002, 0020 and 0201; while it is deleted, no date at all. */
const isHalfTyped = ({ type, value, validity }) => type === 'date' && (validity.badInput || value.startsWith('0'));

main.addEventListener('change', ({ target }) => {
  const field = target.closest('.field');
  if (!field) return;
  const inputs = inputsOf(field);
  // An Aadhaar number waits until it is verified, an amount for its unit.
  const isUnfinished =
    target.hasAttribute('data-kept') || isHalfTyped(target) || (inputs.length > 1 && inputs[0] && !inputs.at(-1));
  for (const input of field.querySelectorAll('input, select, textarea')) input.isUnfinished = isUnfinished;
  if (!isUnfinished) send('change', field.id, inputs);
});

main.addEventListener('focusout', ({ target }) => {
  // A text that is the same again in the end is no change to the browser, but has been sent meanwhile.
  if (!isHalfTyped(target) && !(isText(target) && target.isUnfinished)) return;
  target.isUnfinished = false;
  send('change', target.closest('.field').id, [target.value]);
});

/** The text that somebody is typing, until it is on its way. */
let typed;
let pause;

main.addEventListener('input', ({ target }) => {
  if (!isText(target)) return;
  target.isUnfinished = true;
  main.querySelector('#unsent')?.removeAttribute('hidden');
  typed = bodyOf('type', target.closest('.field').id, [target.value]);
  clearTimeout(pause);
  pause = setTimeout(keepTyped, 500);
});

/** Waits for nothing, such as a long upload: "back" in the phone app throws the page away without a word. */
async function keepTyped() {
  const body = typed;
  if (!body) return;
  typed = undefined;
  try {
    await request(body);
    offline.hidden = true;
  } catch {
    offline.hidden = false;
    typed ??= body;
    pause = setTimeout(keepTyped, 2000);
  }
}

function leave(event) {
  // A reload asks for the new page before this one hides.
  keepTyped();
  if (waiting > 0 || !offline.hidden || main.querySelector('#unsent:not([hidden])')) event.preventDefault();
}

addEventListener('beforeunload', leave);
document.addEventListener('visibilitychange', keepTyped);

/** Asks the page and not the server, which may not know yet what has just been typed. */
const isEmpty = (entry) =>
  !inputsOf(entry).some(Boolean) && !entry.querySelector('.stored, output:not(:empty), button.list:not(:has(.none))');

let isPressed = false;

main.addEventListener('click', async ({ target }) => {
  const button = target.closest('[data-do]');
  if (!button || isPressed) return;
  const field = button.closest('.field');
  const path = field?.id ?? '';
  const { do: action, field: wanted, warning } = button.dataset;
  const step = button.value;
  const isHarmless = action === 'remove' && isEmpty(button.closest('.entry'));
  if (warning && !isHarmless && !confirm(warning)) return;

  // A second tap of an impatient person would be about what comes next.
  isPressed = true;
  button.ariaBusy = true;
  // Until the answer, what is typed into the next entry would land in the one after it.
  if (action === 'remove') field.ariaBusy = true;
  const values = action === 'verify' ? inputsOf(field) : [button.value];
  await (action === 'search' ? openSearch(path) : send(action, path, values)).finally(() => {
    isPressed = false;
    button.ariaBusy = null;
  });
  // Something else lies under the finger now, and a second tap isn't meant for it.
  if (action === 'remove') main.animate({ pointerEvents: ['none', 'none'] }, 700);
  const title = main.querySelector('h1');
  if (action === 'go') lead(document.getElementById(wanted) ?? title);
  else if (action === 'next' || action === 'finish') {
    const told = title.id === step && (document.getElementById('failure') ?? document.getElementById('problems'));
    lead(told || title);
  } else if (action === 'add') lead([...document.getElementById(path).querySelectorAll(':scope > .entry')].at(-1));
  else if (document.activeElement === document.body) document.getElementById(`${path}:input`)?.focus();
});

/**
 * Each step has its place in the browser's history, by its number, so that "back" leads to the one before it. Whoever
 * has only opened a page, at whatever step, goes back to where they came from.
 */
function keepPlace() {
  // None is left once the application has been sent.
  const before = main.querySelectorAll('ol > li:has(~ [aria-current])').length;
  let place = history.state ?? 0;
  // "Back" shows a step from its top, as the page's own button does.
  history.scrollRestoration = 'manual';
  if (place > before) history.go(before - place);
  while (place < before) history.pushState(++place, '');
}

addEventListener('popstate', ({ state }) => {
  const step = main.querySelectorAll('ol > li')[state ?? 0];
  const dialog = document.querySelector('dialog[open]');
  if (!step || step.ariaCurrent || dialog) keepPlace();
  else {
    // What has just been typed must be on its way before its step goes.
    document.activeElement.blur();
    step.querySelector('button').click();
  }
  dialog?.close();
});

// Whoever loads a page again stays where they were.
addEventListener('pagehide', () => {
  history.scrollRestoration = 'auto';
});

main.addEventListener('keydown', (event) => {
  const { key, target } = event;
  if (key !== 'Enter') return;
  if (target.hasAttribute('data-kept')) target.nextElementSibling.click();
  if (target.hasAttribute('data-line')) {
    event.preventDefault();
    target.blur();
    target.focus();
  }
});

const choices = search.querySelector('div');
const filter = search.querySelector('input');

async function openSearch(path) {
  await queue;
  choices.innerHTML = await post(bodyOf('search', path, []));
  // Whoever had to wait for an upload may be typing elsewhere by now.
  if (document.activeElement.matches('input, textarea')) return;
  choices.onclick = ({ target }) => {
    const choice = target.closest('button');
    if (!choice) return;
    search.close();
    if (choice.ariaCurrent !== 'true') send('change', path, [choice.value]);
  };
  filter.value = '';
  filter.hidden = choices.children.length < 8;
  search.showModal();
  // A phone's keyboard would hide half of the choices.
  if (matchMedia('(pointer: coarse)').matches) search.focus();
}

filter.addEventListener('input', () => {
  const wanted = filter.value.trim().toLowerCase();
  for (const choice of choices.children) choice.hidden = !choice.textContent.toLowerCase().includes(wanted);
});
search.querySelector('.button').addEventListener('click', () => search.close());
