//@ name Toon/Stage Tint
//@ queue 2000
//@ level 600
//@ tag RenderType Opaque
//@ pass MAIN cull back depth write
//@ pass EDGE cull front depth write detail needs _EdgeSize
//@ include Toys
//@ color _BgCol 1 1 1 1
#ifdef PIXEL
vec4 Pixel(Vert v) {
    return Outlined(v, v.color.rgb) * vec4(_BgCol.rgb, 1);
}
#endif
