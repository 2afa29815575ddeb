/** Whether guests have given a score: 0 stands for none, even as a text ("0.0"). */
export const isScore = (score: number | string | undefined): score is number | string =>
  Boolean(score) && !/^[0.,]+$/.test(String(score));
