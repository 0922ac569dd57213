//@ name Paper/Layer Fade
//@ queue 1000
//@ tag RenderType Transparent
//@ pass MAIN cull none depth read blend alpha
//@ color _Color 1 1 1 1
//@ texture _MainTex white
#ifdef PIXEL
vec4 Pixel(Vert v) {
    return Picture(v.uv) * v.color * _Color;
}
#endif
