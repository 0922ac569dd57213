//@ name Unlit/Texture
//@ queue 2000
//@ tag RenderType Opaque
//@ pass MAIN cull back depth write
//@ texture _MainTex white
#ifdef PIXEL
vec4 Pixel(Vert v) {
    return texture(_MainTex, Placed(v.uv, _MainTexPlace));
}
#endif
