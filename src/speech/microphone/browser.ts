const agent = globalThis.navigator?.userAgent ?? '';

/** Older versions don't tell whether the microphone is allowed. */
export const isFirefox = /firefox|fxios/i.test(agent);

/** Records too badly for speech recognition. Others name it too, beside their own name. */
export const isSafari =
  /safari/i.test(agent) && !/chrom|crios|fxios|edg|opr\/|android/i.test(agent);
