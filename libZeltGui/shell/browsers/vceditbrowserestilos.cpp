/*
 * Shows the set bits as a line of names that can't be typed over; the user changes them in a
 * popup. The popup starts from the stored bits and reports to onEstiloChanged(), which stores
 * them, renews the text and then emits editingFinished(), so listeners already read the new value.
 */
#include "vceditbrowserestilos.h"
#include "vceditorpopupestilos.h"
#include <QIcon>

VCEditBrowserEstilos::VCEditBrowserEstilos(QWidget *pParent) : VLineEditBrowser(pParent, true)
{
    SetIcono(QIcon(":/Resources/tg_edit.png"));
    m_pEditor->setReadOnly(true);
}

void VCEditBrowserEstilos::setEstilos(unsigned int nEstilos, QStringList const &nombres, unsigned int nVisibles)
{
    m_nEstilos = nEstilos;
    m_nombres = nombres;
    m_nVisibles = nVisibles;
    setText(getNombreEstilosActivos(nEstilos, nombres));
}

QString VCEditBrowserEstilos::getNombreEstilosActivos(unsigned int nEstilos, QStringList const &nombres) const
{
    QStringList activos;
    // A shift by 32 or more would be undefined, so later names are ignored. Bits 5 with names A,
    // B, C give "A & C".
    for (int i = 0; i < qMin(nombres.size(), 32); i++)
        if (nEstilos & (1u << i))
            activos.append(nombres.at(i));
    return activos.join(QLatin1String(" & "));
}

void VCEditBrowserEstilos::onPressBrowser()
{
    if (m_pPopup)
        m_pPopup->deleteLater();              // a new popup each time, with the current value
    m_pPopup = new VCEditorPopupEstilos(this, m_nEstilos, m_nombres, m_nVisibles);
    connect(m_pPopup, &VCEditorPopupEstilos::estiloChanged, this, &VCEditBrowserEstilos::onEstiloChanged);
    m_pPopup->show();
}

void VCEditBrowserEstilos::onEstiloChanged(uint nEstilos)
{
    setEstilos(nEstilos, m_nombres, m_nVisibles);
    emit editingFinished();
}
