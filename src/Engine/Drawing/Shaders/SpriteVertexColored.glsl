//@ name Sprite/Vertex Colored
//@ queue 3000
//@ tag RenderType Transparent
//@ pass MAIN cull none depth read blend alpha
//@ color _Color 0.5 0.5 0.5 1
//@ texture _MainTex white
#ifdef PIXEL
vec4 Pixel(Vert v) {
    return Picture(v.uv) * v.color * vec4(_Color.rgb * 2., _Color.a);
}
#endif
