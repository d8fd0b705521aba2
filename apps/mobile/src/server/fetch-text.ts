export const LONGEST_SILENCE = 30_000;

/** Like `fetch`, for texts. It gives up when nothing comes; what keeps coming may take minutes on a slow line. */
export async function fetchText(url: string, { signal, ...init }: RequestInit & { signal: AbortSignal }) {
  const silence = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const listen = () => {
    clearTimeout(timer);
    timer = setTimeout(() => silence.abort(), LONGEST_SILENCE);
  };
  listen();
  try {
    const answer = await fetch(url, { ...init, signal: AbortSignal.any([signal, silence.signal]) });
    const pieces = answer.body?.getReader();
    const decoder = new TextDecoder();
    let text = '';
    for (let piece = await pieces?.read(); piece?.done === false; piece = await pieces?.read()) {
      listen();
      text += decoder.decode(piece.value, { stream: true });
    }
    // An answer such as 204 can have no text, not even an empty one.
    return new Response(text || null, { status: answer.status, headers: answer.headers });
  } finally {
    clearTimeout(timer);
  }
}
