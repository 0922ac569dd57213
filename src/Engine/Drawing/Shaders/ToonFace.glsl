//@ name Toon/Face
//@ queue 2010
//@ tag RenderType Transparent
//@ pass MAIN cull back depth read blend alpha
//@ include Toys
//@ texture _MainTex clear
#ifdef PIXEL
vec4 Pixel(Vert v) {
    vec4 paint = Picture(v.uv);
    float lit = smoothstep(-.08, .12, dot(normalize(v.normal), uSun.xyz) + .35);
    return vec4(paint.rgb * mix(_ShadeCol.rgb * .5 + .5, _LightCol.rgb, lit) * _Color.rgb, paint.a * _Color.a);
}
#endif
