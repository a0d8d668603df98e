#pragma once
#include "model/values/vcidentificadortotal.h"
#include <QList>
#include <QSet>

// The main objects of all loaded boxes that depend on one of those: one search, however many are chosen.
QList<VCIdentificadorTotal> GetObjetosQueUsanAlguno(QSet<VCIdentificadorTotal> const &usados);
