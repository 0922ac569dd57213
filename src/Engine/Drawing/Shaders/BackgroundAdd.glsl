//@ name Qor/QZ2/Unlit Add Bg Adapt
//@ queue 3000
//@ tag RenderType Effect
//@ pass MAIN cull none depth read blend add
//@ color _Color 1 1 1 1
//@ texture _MainTex white
#ifdef PIXEL
vec4 Pixel(Vert v) {
    return Picture(v.uv) * v.color * _Color;
}
#endif
