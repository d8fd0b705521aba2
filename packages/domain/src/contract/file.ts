/*
 * Declares two multipart uploads that both answer with a record of the uploaded file. The bodies
 * carry `noSchema`, and the record's schema is exported because other contracts embed it, as the
 * court cases do.
 */
import { z } from 'zod';
import { lazy } from '../records/lazy.ts';
import { created, noSchema, post, router } from './builder.ts';

export const uploadedFileSchema = lazy(() =>
  z.object({ id: z.string(), mimeType: z.string(), bucket: z.string(), filename: z.string() }),
);

export const file = router('/file', {
  uploadFile: post('/file', () => ({
    contentType: 'multipart/form-data',
    body: noSchema,
    responses: created(uploadedFileSchema, 403, 500),
  })),
  uploadImage: post('/image', () => ({
    contentType: 'multipart/form-data',
    body: noSchema,
    responses: created(uploadedFileSchema),
  })),
});
