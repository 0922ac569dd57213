//@ name Unlit/Texture
//@ queue 2000
//@ tag RenderType Opaque
//@ pass MAIN cull back depth write
//@ texture _MainTex white
#ifdef PIXEL
vec4 Pixel(Vert v) {
    return Picture(v.uv);
}
#endif
