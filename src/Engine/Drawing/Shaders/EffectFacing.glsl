//@ name Effect/Facing
//@ queue 3000
//@ tag RenderType Effect
//@ pass MAIN cull none depth read blend alpha
//@ color _Color 1 1 1 1
//@ texture _MainTex white
//@ float _Direction 1
//@ vector _WldPos 0 0 0 0
//@ vector _CamPos 0 0 0 0
//@ float _Depth 0
#ifdef PIXEL
// The picture keeps its way round when its plane is turned about, and lies as deep behind the plane as _Depth says.
vec4 Pixel(Vert v) {
    vec3 way = _CamPos.xyz - _WldPos.xyz;
    vec2 uv = v.uv + vec2(dot(way, uRight.xyz), way.y) * _Depth;
    if (_Direction < 0.)
        uv.x = 1. - uv.x;
    return Picture(uv) * v.color * _Color;
}
#endif
