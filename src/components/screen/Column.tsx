import styled from 'styled-components/native';

export const COLUMN_WIDTH = 480;

/** For the content of what scrolls. */
export const columnStyle = { width: '100%', maxWidth: COLUMN_WIDTH, alignSelf: 'center' } as const;

/** What is filled in or paid: on a tablet its lines would fall apart over the whole width. */
export const Column = styled.View(columnStyle);
