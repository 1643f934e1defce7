// The client for a page of the operator's own, which sets `Global` and calls `start`.
import '../src/main';
