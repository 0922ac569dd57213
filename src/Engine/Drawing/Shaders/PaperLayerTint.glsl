//@ name Paper/Layer Tint
//@ queue 1000
//@ tag RenderType Transparent
//@ pass MAIN cull none depth read blend alpha
//@ color _Color 1 1 1 1
//@ texture _MainTex white
//@ color _BgCol 1 1 1 1
#ifdef PIXEL
vec4 Pixel(Vert v) {
    return Picture(v.uv) * v.color * _Color * vec4(_BgCol.rgb, 1);
}
#endif
