//@ name Qor/QZ2/Hagane/Bg/Unlit Add Bg Adapt
//@ queue 3000
//@ tag RenderType Effect
//@ pass MAIN cull none depth read blend add
//@ color _Color 1 1 1 1
//@ texture _MainTex white
//@ color _BgCol 1 1 1 1
#ifdef PIXEL
vec4 Pixel(Vert v) {
    return Picture(v.uv) * v.color * _Color * vec4(_BgCol.rgb, 1);
}
#endif
