//@ name Line/Fade
//@ queue 3000
//@ tag RenderType Transparent
//@ pass MAIN cull none depth read blend alpha
//@ color _Color 1 1 1 1
//@ texture _MainTex white
//@ float _FadePosition 1
#ifdef PIXEL
// Drawn from its beginning up to the position, with a soft end.
vec4 Pixel(Vert v) {
    vec4 c = Picture(v.uv) * v.color * _Color;
    c.a *= clamp((_FadePosition * 1.05 - v.uv.x) / .05, 0., 1.);
    return c;
}
#endif
