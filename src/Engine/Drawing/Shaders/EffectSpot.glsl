//@ name Effect/Spot
//@ queue 3000
//@ tag RenderType Transparent
//@ pass MAIN cull none depth read blend alpha
//@ color _Color 1 1 1 1
//@ texture _MainTex white
//@ texture _AlphaTex white
//@ color _AlphaMask 0 0 0 1
//@ texture _MaskTex disc
//@ vector _MaskTexTarget 0.5 0.5 0 0
//@ float _MaskTexScale 0
//@ float _MaskTexRotation 0
//@ vector _MaskTexMove 0 0 0 0
//@ float _MaskTexAspect 1.7778
#ifdef PIXEL
vec4 Pixel(Vert v) {
    vec4 c = Picture(v.uv) * v.color * _Color;
    c.a *= min(1., dot(texture(_AlphaTex, Placed(v.uv, _AlphaTexPlace)), _AlphaMask));
    if (_MaskTexScale > 0.) {
        vec2 p = (v.uv - _MaskTexTarget.xy - _MaskTexMove.xy) * vec2(_MaskTexAspect, 1);
        float s = sin(_MaskTexRotation), k = cos(_MaskTexRotation);
        p = vec2(p.x * k + p.y * s, p.y * k - p.x * s) / _MaskTexScale;
        if (max(abs(p.x), abs(p.y)) < .5)
            c.a *= 1. - texture(_MaskTex, p + .5).a;
    }
    return c;
}
#endif
