//@ name Toon/Stage
//@ queue 2000
//@ level 600
//@ tag RenderType Opaque
//@ pass MAIN cull back depth write
//@ pass EDGE cull front depth write detail needs _EdgeSize
//@ include Toys
#ifdef PIXEL
vec4 Pixel(Vert v) {
    return Outlined(v, v.color.rgb);
}
#endif
