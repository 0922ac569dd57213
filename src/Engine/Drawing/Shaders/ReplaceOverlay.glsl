//@ name Replace/Overlay
//@ color _OverlayCol 0.5 0.5 0.5 1
//@ tag RenderType Opaque
//@ pass OWN
//@ variant
//@ tag RenderType Transparent
//@ pass OWN
//@ variant
//@ tag RenderType Effect
//@ pass OWN
#ifdef PIXEL
vec4 Finish(vec4 c) {
    return vec4(c.rgb * 2. * _OverlayCol.rgb, c.a * _OverlayCol.a);
}
#endif
