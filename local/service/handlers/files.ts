import type { UserHandlers } from '../handler.ts';
import { Refusal } from '../refusal.ts';
import { newId } from '../secrets.ts';
import type { State } from '../state.ts';

/** Can be read again under "/file/uploads/", the bucket and the file name. */
function store({ body, state }: { body: FormData; state: State }) {
  const file = [...body.values()].find((part) => part instanceof File);
  if (!file) throw new Refusal(403, 'The form holds no file');
  const id = newId();
  state.uploads.set(id, file);
  return { id, bucket: id, filename: file.name, mimeType: file.type };
}

export const file: UserHandlers<'file'> = { uploadFile: store, uploadImage: store };
