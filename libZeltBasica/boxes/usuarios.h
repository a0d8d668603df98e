#pragma once
#include "model/values/vcidentificadortotal.h"
#include <QList>
#include <QSet>

// The main objects of all loaded boxes that depend on one of those main objects or plural links: one search, however many there are.
QList<VCIdentificadorTotal> GetObjetosQueUsanAlguno(QSet<VCIdentificadorTotal> const &usados);
