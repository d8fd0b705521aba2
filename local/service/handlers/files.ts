/*
 * Stores an uploaded file and records it for later form checks; images take the same way.
 */
import { Refusal } from '@hvn/domain/server';
import type { UserHandlers } from '../handler.ts';
import { newId } from '../secrets.ts';
import { knownOf } from '../state.ts';

/** Can be read again under "/file/uploads/", the bucket and the file name. */
function store({ body, ...asked }: { body: FormData } & Parameters<typeof knownOf>[0]) {
  // Text fields are skipped and the first file wins.
  const file = [...body.values()].find((part) => part instanceof File);
  if (!file) throw new Refusal(403, 'The form holds no file');
  // One id serves as record id and bucket, so the download path finds the file.
  const id = newId();
  asked.state.uploads.set(id, file);
  const record = { id, bucket: id, filename: file.name, mimeType: file.type };
  knownOf(asked).uploads.push(record);
  return record;
}

export const file: UserHandlers<'file'> = { uploadFile: store, uploadImage: store };
