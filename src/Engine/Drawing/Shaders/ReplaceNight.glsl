//@ name Replace/Night
//@ tag RenderType Opaque
//@ pass OWN
//@ variant
//@ tag RenderType Transparent
//@ pass OWN
//@ variant
//@ tag RenderType Effect
//@ pass OWN
#ifdef PIXEL
vec4 Finish(vec4 c) {
    float grey = dot(c.rgb, vec3(.3, .59, .11));
    vec3 dark = mix(vec3(grey), c.rgb, .45) * vec3(.50, .54, .86);
#ifdef EDGE
    // Figures are lost in the dark but for their outlines.
    dark = mix(dark, _ElsaMariaEdgeColor2.rgb, _ElsaMariaEdgeColor2.a);
#endif
    return vec4(dark, c.a);
}
#endif
