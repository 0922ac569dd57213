//@ name Toon/Figure Fade
//@ queue 2900
//@ level 600
//@ tag RenderType Transparent
//@ pass MAIN cull back depth write hidden
//@ pass EDGE cull front depth write hidden detail needs _EdgeSize
//@ pass MAIN cull back depth read blend alpha
//@ pass EDGE cull front depth read blend alpha detail needs _EdgeSize
//@ include Toys
//@ texture _BlendTex white
//@ float _BlendWeight 0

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
    vec3 colour = v.color.rgb;
    if (_BlendWeight > 0.)
        colour = mix(colour, texture(_BlendTex, v.local.xy * .5 + .5).rgb, _BlendWeight);
    return vec4(Toy(v, colour * _Color.rgb), _Color.a);
#endif
}
#endif
