//@ name Toon/Face Fade
//@ queue 2900
//@ tag RenderType Transparent
//@ pass MAIN cull back depth read blend alpha
//@ include Toys
//@ include Face
