#pragma once
#include "vlineeditbrowser.h"
class VCEditorPopupEstilos;

// A set of style bits, shown by their names; bit i has name i.
class VCEditBrowserEstilos : public VLineEditBrowser
{
    Q_OBJECT
public:
    explicit VCEditBrowserEstilos(QWidget *pParent = nullptr);

    // nVisibles: the bits that the user may see and change.
    void setEstilos(unsigned int nEstilos, QStringList const &nombres, unsigned int nVisibles);
    unsigned int getEstilos() const { return m_nEstilos; }
    QString getNombreEstilosActivos(unsigned int nEstilos, QStringList const &nombres) const;
    void onPressBrowser() override;

protected slots:
    void onEstiloChanged(uint nEstilos);

private:
    QPointer<VCEditorPopupEstilos> m_pPopup;
    quint32 m_nEstilos = 0;
    QStringList m_nombres;
    quint32 m_nVisibles = 0;
};
