/*
 * Wraps the gallery in a dialog and turns the way it ends into a result code: activating a kind or
 * pressing the create button calls done() with that kind, while the cancel button and the Cancel
 * key call done(-1).
 */
#include "vcdlggaleriaobjetos.h"
#include "vcgaleriaobjetos.h"
#include <QShortcut>
#include <QToolButton>
#include <QVBoxLayout>

VCDlgGaleriaObjetos::VCDlgGaleriaObjetos(VCMapCaja *pCaja, QWidget *pParent, Qt::WindowFlags flags)
    : VCDialog(tr("Galería de objetos"), pParent, QStringLiteral("GaleriaObjetos"), flags), m_pGaleria(new VCGaleriaObjetos(pCaja, this))
{
    connect(m_pGaleria, &VCGaleriaObjetos::objetoNuevoGaleria, this, &VCDlgGaleriaObjetos::onObjetoNuevoGaleria);
    // The slot is called virtually, so this reaches the override below.
    connect(m_pGaleria->m_pBotonCrear, &QToolButton::clicked, this, &QDialog::accept);
    connect(m_pGaleria->m_pBotonCancelar, &QToolButton::clicked, this, &QDialog::reject);
    new QShortcut(QKeySequence::Cancel, this, this, &QDialog::reject);       // the help page would consume the key
    AseguraMainLayout();
    m_pMainLayout->addWidget(m_pGaleria);
    resize(1000, 660);
    LoadSettings();
}

void VCDlgGaleriaObjetos::accept()
{
    done(int(m_pGaleria->GetTipoElegido()));
}
