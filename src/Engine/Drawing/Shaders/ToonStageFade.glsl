//@ name Toon/Stage Fade
//@ queue 2900
//@ level 600
//@ tag RenderType Transparent
//@ pass MAIN cull back depth write hidden
//@ pass EDGE cull front depth write hidden detail needs _EdgeSize
//@ pass MAIN cull back depth read blend alpha
//@ pass EDGE cull front depth read blend alpha detail needs _EdgeSize
//@ include Toys

#ifdef VERTEX
void Vertex(inout Vert v) {
#ifdef EDGE
    Outline(v);
#endif
}
#else
vec4 Pixel(Vert v) {
#ifdef EDGE
    return vec4(Ink(v.color.rgb) * _Color.rgb, _Color.a);
#else
    return vec4(Toy(v, v.color.rgb * _Color.rgb), _Color.a);
#endif
}
#endif
