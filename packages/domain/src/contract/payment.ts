/*
 * Declares the routes that show what a form costs and start its payment, through SBI or a CSC
 * wallet. Starting a payment needs only the form's id and answers with what the caller needs to go
 * on to the payment page.
 */
import { z } from 'zod';
import { lazy } from '../records/lazy.ts';
import { get, ok, post, router } from './builder.ts';

const paymentOf = lazy(() => z.object({ formId: z.string() }));
/**
 * The body of a 402 answer, which gives the caller a `url` instead of payment details.
 */
const paymentRequired = lazy(() => z.object({ url: z.string() }));

/**
 * Online and offline forms share this definition. The 402 answer is added beside `ok` because it
 * has a body schema of its own, while 400 is passed as a bare code.
 */
const sbiPayment = () => ({
  body: paymentOf,
  responses: {
    ...ok(
      z.object({
        /** The enciphered request for the gateway. */
        encdata: z.string(),
        paymentUrl: z.url(),
        merchantCode: z.string(),
      }),
      400,
    ),
    402: paymentRequired,
  },
});

/** A payment through the wallet of a Common Service Centre. */
const cscWalletPaymentSchema = lazy(() =>
  z.object({
    id: z.string(),
    merchantTransactionDateTime: z.string().nullable(),
    dateFraction: z.string().nullable(),
    message: z.unknown().optional(),
    merchantId: z.number(),
    productId: z.string(),
    productName: z.string(),
    transactionMode: z.string(),
    transactionType: z.string(),
    currencyCode: z.string(),
    status: z.string(),
    cscShareAmount: z.number(),
  }),
);

/**
 * The amounts come as a list of labelled parts, so a late fee can stand beside the regular one.
 */
export const payment = router('/payment', {
  getPaymentForForm: get('/:formId', () => ({
    responses: ok(z.array(z.object({ label: z.string(), type: z.enum(['REGULAR', 'LATE']), amount: z.number() })), 400),
  })),
  initiateOnlineFormSBIPayment: post('/initiate/sbi', sbiPayment),
  initiateOfflineFormSBIPayment: post('/initiate/offline/sbi', sbiPayment),
  initiateCSCPayment: post('/initiate/csc', () => ({
    body: paymentOf,
    responses: {
      ...ok(z.object({ cscWalletPayment: cscWalletPaymentSchema, paymentUrl: z.url() }), 400, 404),
      402: paymentRequired,
    },
  })),
});
