#include "vceditbrowseridiomas.h"
#include "boxes/vcmapcaja.h"
#include "shell/vcgestorrecursos.h"
#include "vceditidiomas.h"
#include <QTimer>

VCEditBrowserIdiomas::VCEditBrowserIdiomas(QWidget *pParent) : VLineEditBrowser(pParent, false)
{
    SetIcono(GetGestorRecursos()->GetIcono(VCGestorRecursos::tg_idioma));
    setMaxLength(INT_MAX);
}

void VCEditBrowserIdiomas::setIdiomas(QList<QLocale> const &idiomas)
{
    if (idiomas == m_aIdiomas)
        return;
    delete std::exchange(m_pPopup, nullptr);
    m_aIdiomas = idiomas;
}

void VCEditBrowserIdiomas::setIdiomas(VCMapCaja const *pCaja)
{
    setIdiomas(pCaja->m_aIdiomas);
}

void VCEditBrowserIdiomas::setStringsMapIdiomas(VCStringsMapIdiomas const &textos)
{
    onIdiomasChanged(textos);
    selectAll();
}

VCStringsMapIdiomas const &VCEditBrowserIdiomas::getStringsMapIdiomas()
{
    copiaEditToCurrentIdioma();
    return m_textos;
}

void VCEditBrowserIdiomas::setText(QString const &szTexto)
{
    VLineEditBrowser::setText(szTexto);
    copiaEditToCurrentIdioma();
}

void VCEditBrowserIdiomas::Propone(QString const &szTexto)
{
    setText(m_szPropuesto = szTexto);
    QTimer::singleShot(0, this, [this] { selectAll(); });    // after the click that brought the focus
}

void VCEditBrowserIdiomas::copiaEditToCurrentIdioma()
{
    if (m_textos.IsEmpty())
        m_nClaveLinea = VCStringsMapIdiomas::KeyLocale(VCStringsMapIdiomas::m_localeCurrent);
    PonTextoIdioma(m_textos, m_nClaveLinea, text());
}

void VCEditBrowserIdiomas::onIdiomasChanged(VCStringsMapIdiomas const &textos)
{
    m_textos = textos;
    m_nClaveLinea = m_textos.BuscaKeyLocale(VCStringsMapIdiomas::m_localeCurrent);
    VLineEditBrowser::setText(m_textos.GetCurrentString(true));
}

void VCEditBrowserIdiomas::onPressBrowser()
{
    copiaEditToCurrentIdioma();
    if (m_pPopup) {
        m_pPopup->SetTextos(m_textos);
    } else {
        m_pPopup = new VCEditIdiomas(&m_aIdiomas, m_textos, this);
        connect(m_pPopup, &VCEditIdiomas::idiomasChanged, this, &VCEditBrowserIdiomas::onIdiomasChanged);
    }
    m_pPopup->show();
}
