//@ name Effect/Dissolve
//@ queue 2450
//@ tag RenderType Opaque
//@ pass MAIN cull none depth write
//@ include Toys
//@ texture _DissolveTex white
//@ float _DissolveValue 1
//@ float _DissolveSize 0.05
//@ float _DissolveTileMul 1
//@ color _EdgeColor 1 1 1 1
#ifdef PIXEL
vec4 Pixel(Vert v) {
    float left = _DissolveValue - texture(_DissolveTex, v.local.xy * _DissolveTileMul).r;
    if (_DissolveValue < 1. && left <= 0.)
        discard;
    // The burning edge grows from nothing, so that the change of shader alone does not show.
    float edge = _DissolveSize * min(1., (1. - _DissolveValue) * 10.);
    vec3 colour = Toy(v, v.color.rgb * _Color.rgb);
    return vec4(left < edge ? mix(colour, _EdgeColor.rgb, _EdgeColor.a) : colour, 1);
}
#endif
