#pragma once
#include <QSharedData>

// What is known about the text of a formula. Never changed once published.
class VCAnalisisFormula : public QSharedData
{
};
