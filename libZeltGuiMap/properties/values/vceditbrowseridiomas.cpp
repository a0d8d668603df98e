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
    QTimer::singleShot(0, this, [this] { selectAll(); });    // after the click that set the focus
}

void VCEditBrowserIdiomas::copiaEditToCurrentIdioma()
{
    if (!m_szDeOtro.isEmpty())
        PonTextoIdioma(m_textos, m_nClaveDeOtro, text().isEmpty() ? QString() : m_szDeOtro);
    else if (m_textos.IsEmpty())
        m_nClaveLinea = VCStringsMapIdiomas::KeyLocale(VCStringsMapIdiomas::m_localeCurrent);
    PonTextoIdioma(m_textos, m_nClaveLinea, text() == m_szDeOtro ? QString() : text());
}

// Returns the key of the language whose text the user edits: the current one if the project has it, otherwise the one
// shown. A text without a language is meant for all of them and is edited as such.
int VCEditBrowserIdiomas::GetClaveTecleada() const
{
    const QLocale &actual = VCStringsMapIdiomas::m_localeCurrent;
    VCStringsMapIdiomas delProyecto;
    for (QLocale const &idioma : m_aIdiomas)
        delProyecto.m_aszTextos.insert(VCStringsMapIdiomas::KeyLocale(idioma), QString());
    const int nMostrada = m_textos.BuscaKeyLocale(actual), nSuya = delProyecto.BuscaKeyLocale(actual);
    const bool bDeOtro = nMostrada >> 16 > QLocale::C && nMostrada >> 16 != actual.language();
    return bDeOtro && nSuya >> 16 == actual.language() && !m_aIdiomas.isEmpty() ? nSuya : nMostrada;
}

void VCEditBrowserIdiomas::onIdiomasChanged(VCStringsMapIdiomas const &textos)
{
    m_textos = textos;
    m_nClaveLinea = GetClaveTecleada();
    m_nClaveDeOtro = m_textos.BuscaKeyLocale(VCStringsMapIdiomas::m_localeCurrent);
    const QString szMostrado = m_textos.GetCurrentString(true);
    m_szDeOtro = m_textos.m_aszTextos.contains(m_nClaveLinea) ? QString() : szMostrado;
    VLineEditBrowser::setText(szMostrado);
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
