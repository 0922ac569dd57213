//@ name Toon/Stage Fade
//@ queue 2900
//@ level 600
//@ tag RenderType Transparent
//@ pass MAIN cull back depth write hidden
//@ pass EDGE cull front depth write hidden detail needs _EdgeSize
//@ pass MAIN cull back depth read blend alpha
//@ pass EDGE cull front depth read blend alpha detail needs _EdgeSize
//@ include Toys
#ifdef PIXEL
vec4 Pixel(Vert v) {
    return Outlined(v, v.color.rgb);
}
#endif
