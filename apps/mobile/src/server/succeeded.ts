interface Answer {
  status: number;
  body: unknown;
}

/** For queries and mutations: an answer outside 2xx, or a gateway's page, becomes the error that they report. */
export async function succeeded<A extends Answer>(call: Promise<A>): Promise<Extract<A, { status: 200 | 201 }>> {
  const answer = await call;
  if (answer.status < 200 || answer.status > 299 || typeof answer.body === 'string') throw answer;
  return answer as Extract<A, { status: 200 | 201 }>;
}
