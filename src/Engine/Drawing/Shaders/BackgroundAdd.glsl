//@ name Qor/QZ2/Unlit Add Bg Adapt
//@ queue 3000
//@ tag RenderType Effect
//@ pass MAIN cull none depth read blend add
//@ color _Color 1 1 1 1
//@ texture _MainTex white
#ifdef PIXEL
vec4 Pixel(Vert v) {
    return texture(_MainTex, Placed(v.uv, _MainTexPlace)) * v.color * _Color;
}
#endif
