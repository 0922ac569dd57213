//@ name Effect/Cut
//@ queue 2450
//@ tag RenderType Transparent
//@ pass MAIN cull none depth write blend alpha
//@ color _Color 1 1 1 1
//@ texture _MainTex white
//@ vector _ObjPos 0 0 0 0
//@ vector _ObjNormal 0 0 0 0
//@ float _CutOffset 0
#ifdef PIXEL
vec4 Pixel(Vert v) {
    if (dot(v.world - _ObjPos.xyz, _ObjNormal.xyz) > _CutOffset)
        discard;
    return Picture(v.uv) * v.color * _Color;
}
#endif
