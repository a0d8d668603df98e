#include "vcveradizodatasourcedlgmodificador.h"
#include "vcveradizodatasourcecontrol.h"
#include "report/data/veradizodatasource.h"
#include "vcveradizodesigner.h"
#include <QAbstractItemModel>
#include <QDataWidgetMapper>
#include <QGridLayout>

VCVERadizoDataSourceDlgModificador::VCVERadizoDataSourceDlgModificador(VCVERadizoDesigner *pDesigner, QWidget *pDialogo)
    : VCVERadizoDlgModificador(pDesigner, pDialogo), m_pMapper(pDialogo->findChild<QDataWidgetMapper *>())
{
    auto *pPagina = pDialogo->findChild<QGridLayout *>("gridLayout_5");
    if (!pPagina || !m_pMapper)
        return;
    for (char const *pszNombre : {"modelID", "wItemModelSpec", "wParentDataSource", "label_13", "lblParentID", "label_22", "label_24",
                                  "spPKColIndex", "cbUseModelAppearance"}) {
        if (auto *pWidget = pDialogo->findChild<QWidget *>(pszNombre))
            pWidget->hide();
    }
    m_pControl = pDesigner->CreateDatasourceControl();
    pPagina->addWidget(m_pControl, 0, 1, 1, 2);
    connect(m_pControl, &VCVERadizoDatasourceControl::contenidoChanged, this, &VCVERadizoDataSourceDlgModificador::onContenidoChanged);
    connect(m_pMapper, &QDataWidgetMapper::currentIndexChanged, this, &VCVERadizoDataSourceDlgModificador::onMapperCurrentIndexChanged);
    onMapperCurrentIndexChanged(m_pMapper->currentIndex());
}

QString VCVERadizoDataSourceDlgModificador::GetTexto(QString const &szWidget) const
{
    const int nColumna = m_pMapper->mappedSection(m_pDialogo->findChild<QWidget *>(szWidget));
    return m_pMapper->model()->index(m_pMapper->currentIndex(), nColumna).data().toString();
}

void VCVERadizoDataSourceDlgModificador::onMapperCurrentIndexChanged(int)
{
    m_pControl->SetContenido(GetTexto("modelID"), m_pDesigner->GetCurrentItemModelIdRelacionEnEdicion(),
                             VCVERadizoDesigner::GetPadreDeRelacion(GetTexto("wItemModelSpec")));
}

void VCVERadizoDataSourceDlgModificador::onContenidoChanged(QString const &szIdModelo, QString const &szPadre)
{
    if (szPadre.isEmpty() != GetTexto("wParentDataSource").isEmpty())
        SigueAlPadre(!szPadre.isEmpty());
    EscribeEnMapper(m_pMapper, "modelID", szIdModelo);
    EscribeEnMapper(m_pMapper, "wItemModelSpec", VCVERadizoDesigner::ComponerRelacion(szPadre));
    EscribeEnMapper(m_pMapper, "wParentDataSource", szPadre);
}

// Switches between the roles Begin and Child. A child with the role Begin would read only the first record of its parent.
// Other roles stay as the user has set them.
void VCVERadizoDataSourceDlgModificador::SigueAlPadre(bool bConPadre)
{
    using D = VERadizoDataSource;
    if (GetTexto("comboRole").toInt() == (bConPadre ? D::Begin : D::Child))
        EscribeEnMapper(m_pMapper, "comboRole", int(bConPadre ? D::Child : D::Begin));
}
