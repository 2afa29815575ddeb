/** "A-z" also lets a few signs through, as the back end does. */
export const emailPattern = /^[A-z0-9._%+-]+@[A-z0-9.-]+\.[A-z]{2,}$/;
