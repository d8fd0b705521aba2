/*
 * Declares the routes that create, change, decide and read notices, which answer with the notice
 * record or a list of it.
 */
import { z } from 'zod';
import { notice as noticeSchema } from '../records/notice.ts';
import { get, ok, post, router } from './builder.ts';

/**
 * Shared by the routes that take nothing but an id in the path.
 */
const answersNotice = () => ({ responses: ok(noticeSchema) });

/**
 * Creation takes the id of a form, whereas the other paths with an id take that of a notice. An
 * update sends only the record's `noticeData`, under the same rules.
 */
export const notice = router('/notice', {
  updateNotice: post('/update/:noticeId', () => ({
    body: noticeSchema.shape.noticeData,
    responses: ok(noticeSchema),
  })),
  rejectNotice: post('/reject/:noticeId', answersNotice),
  approveNotice: post('/approve/:noticeId', answersNotice),
  createNotice: post('/:formId', answersNotice),
  findAllNotices: get('/', () => ({ responses: ok(z.array(noticeSchema)) })),
  findNoticeById: get('/:noticeId', answersNotice),
});
