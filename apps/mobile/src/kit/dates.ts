/*
 * Formats dates in the device's time zone; 15:30 reads as 03:30 pm.
 */
import dayjs from 'dayjs';

export const formatDate = (date: string | Date) => dayjs(date).format('DD MMM YYYY');
export const formatTime = (time: string | Date) => dayjs(time).format('DD MMM YYYY hh:mm a');
