#pragma once
#include "vclistboxcheck.h"

// A set of style bits as a list: entry i stands for bit i.
class VCListBoxCheckEstilos : public VCListBoxCheck
{
    Q_OBJECT
public:
    explicit VCListBoxCheckEstilos(QWidget *pParent = nullptr);

    void setEstilos(unsigned int nMarcados, QStringList const &nombres, unsigned int nMostrados);   // appends
    unsigned int getEstilos() const;                                    // also those of hidden entries
    void ajustaToContent(QListWidgetItem const *pUltimo);
};
