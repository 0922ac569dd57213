//@ name Effect/Blend
//@ queue 3000
//@ tag RenderType Effect
//@ pass MAIN cull none depth read blend alpha
//@ color _Color 1 1 1 1
//@ color _TintColor 0.5 0.5 0.5 0.5
//@ texture _MainTex white
#ifdef PIXEL
vec4 Pixel(Vert v) {
    return Picture(v.uv) * v.color * _Color * vec4(_TintColor.rgb * 2., min(_TintColor.a * 2., 1.));
}
#endif
