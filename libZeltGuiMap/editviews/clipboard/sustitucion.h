#pragma once
#include "vcmimedatamap.h"

// Rewrites the references to main objects in those objects and below them, each reference once: with B for A and C for B,
// what named A names B.
void SustituyeReferencias(QList<VCMapObjeto *> const &objetos, VCMimeDataMap::Sustituciones const &sustituciones);

// Sub-objects name their siblings by identifier alone. Those that came together follow each other where one got another.
void SustituyeIdsHermanos(QList<VCMapObjeto *> const &objetos, QList<VCIdentificadorPrimario> const &anteriores);
