import styled from 'styled-components/native';

export const COLUMN_WIDTH = 480;

/** For the content container of a scroll view. */
export const columnStyle = { width: '100%', maxWidth: COLUMN_WIDTH, alignSelf: 'center' } as const;

/** Limits the width of forms and payments, which are hard to read across a whole tablet. */
export const Column = styled.View(columnStyle);
