//@ name Toon/Stage Tint
//@ queue 2000
//@ level 600
//@ tag RenderType Opaque
//@ pass MAIN cull back depth write
//@ pass EDGE cull front depth write detail needs _EdgeSize
//@ include Toys
//@ color _BgCol 1 1 1 1

#ifdef VERTEX
void Vertex(inout Vert v) {
#ifdef EDGE
    Outline(v);
#endif
}
#else
vec4 Pixel(Vert v) {
#ifdef EDGE
    return vec4(Ink(v.color.rgb) * _Color.rgb * _BgCol.rgb, _Color.a);
#else
    return vec4(Toy(v, v.color.rgb * _Color.rgb) * _BgCol.rgb, _Color.a);
#endif
}
#endif
