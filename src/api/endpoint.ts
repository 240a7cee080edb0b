import {sendRequest, type ApiResponse} from './client';
import type {Endpoint} from './endpoints';
import {requestHeaders, type HeaderGroup, type HeaderOptions} from './headers';
import {buildPath, type PathPart, type Query} from './path';

// Factories for API actions. `groups` are the endpoint's default headers; a caller that needs other headers passes
// `HeaderOptions` as the last argument.

type Groups = readonly HeaderGroup[];

export const get =
  <Data, Q extends Query = Query>(endpoint: Endpoint, groups: Groups) =>
  (query?: Q, headers?: HeaderOptions): Promise<ApiResponse<Data>> =>
    sendRequest('GET', buildPath(endpoint, [], query), requestHeaders(groups, headers));

/** Like `get`, with path segments (ids, slugs) appended to the endpoint. */
export const getAt =
  <Data, Q extends Query = Query>(endpoint: Endpoint, groups: Groups) =>
  (parts: readonly PathPart[], query?: Q, headers?: HeaderOptions): Promise<ApiResponse<Data>> =>
    sendRequest('GET', buildPath(endpoint, parts, query), requestHeaders(groups, headers));

export const post =
  <Body, Data = unknown>(endpoint: Endpoint, groups: Groups) =>
  (body: Body, headers?: HeaderOptions): Promise<ApiResponse<Data>> =>
    sendRequest('POST', buildPath(endpoint), requestHeaders(groups, headers), body);

/** Like `post`, with path segments and an optional query. */
export const postAt =
  <Body, Data = unknown, Q extends Query = Query>(endpoint: Endpoint, groups: Groups) =>
  (parts: readonly PathPart[], body: Body, query?: Q, headers?: HeaderOptions): Promise<ApiResponse<Data>> =>
    sendRequest('POST', buildPath(endpoint, parts, query), requestHeaders(groups, headers), body);

/** Like `postAt`, with PUT. */
export const apiPut =
  <Body, Data = unknown>(endpoint: Endpoint, groups: Groups) =>
  (parts: readonly PathPart[], body: Body, headers?: HeaderOptions): Promise<ApiResponse<Data>> =>
    sendRequest('PUT', buildPath(endpoint, parts), requestHeaders(groups, headers), body);

/** Like `getAt`, with DELETE. */
export const apiDelete =
  <Data = unknown>(endpoint: Endpoint, groups: Groups) =>
  (parts: readonly PathPart[], headers?: HeaderOptions): Promise<ApiResponse<Data>> =>
    sendRequest('DELETE', buildPath(endpoint, parts), requestHeaders(groups, headers));
