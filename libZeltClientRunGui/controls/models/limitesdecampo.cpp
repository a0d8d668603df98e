#include "limitesdecampo.h"
#include "catalogue/dictionary/campo.h"
#include "processes/records/codecscampo.h"
#include <QCoreApplication>
#include <QLineEdit>
#include <QTextBlock>
#include <QTextEdit>
#include <QTimer>
#include <QToolTip>
#include <QValidator>

static void Avisa(QWidget *pDonde, QString const &szPerdidos)
{
    if (!pDonde)
        return;
    const QString szTexto = QCoreApplication::translate("VCPVControlFormulario", "Este campo no admite: %1").arg(szPerdidos);
    QTimer::singleShot(0, pDonde, [pDonde, szTexto] {          // the key that brought them would close it
        QToolTip::showText(pDonde->mapToGlobal(QPoint(0, pDonde->height() / 2)), szTexto, pDonde);
    });
}

namespace {

class ValidadorDeAlfabeto : public QValidator
{
public:
    ValidadorDeAlfabeto(EMITipoCampo eTipo, QLineEdit *pLinea) : QValidator(pLinea), m_eTipo(eTipo), m_pLinea(pLinea) {}

    State validate(QString &szTexto, int &nPos) const override
    {
        const QString szPerdidos = CaracteresSinSitio(m_eTipo, szTexto);
        if (szPerdidos.isEmpty())
            return Acceptable;
        const int nDetras = szTexto.size() - nPos;
        const QString szCola = QuitaCaracteres(szTexto.right(nDetras), szPerdidos);
        szTexto = QuitaCaracteres(szTexto.left(nPos), szPerdidos) + szCola;
        nPos = szTexto.size() - szCola.size();
        if (m_pLinea->hasFocus())
            Avisa(m_pLinea, szPerdidos);
        return Acceptable;
    }

    static QString QuitaCaracteres(QString szTexto, QString const &szCuales)
    {
        for (QChar c : szCuales)
            szTexto.remove(c);
        return szTexto;
    }

private:
    const EMITipoCampo m_eTipo;
    QLineEdit *const m_pLinea;
};

}

void PonLimitesDeCampo(QLineEdit *pLinea, VCMapObjeto const *pCampo)
{
    if (!pCampo || !EsCampoAlfabetico(GetTipoCampo(pCampo)))
        return;
    pLinea->setMaxLength(GetLongitudCampoEnMemoria(pCampo));
    pLinea->setValidator(new ValidadorDeAlfabeto(GetTipoCampo(pCampo), pLinea));
}

void PonLimitesDeCampo(QTextEdit *pTexto, VCMapObjeto const *pCampo)
{
    if (!pCampo || !EsCampoAlfabetico(GetTipoCampo(pCampo)))
        return;
    const EMITipoCampo eTipo = GetTipoCampo(pCampo);
    QObject::connect(pTexto, &QTextEdit::textChanged, pTexto, [pTexto, eTipo] {
        const QString szPerdidos = CaracteresSinSitio(eTipo, pTexto->toPlainText());
        if (szPerdidos.isEmpty())
            return;
        for (QChar c : szPerdidos) {
            const auto busca = [pTexto, c] { return pTexto->document()->find(c, 0, QTextDocument::FindCaseSensitively); };
            for (QTextCursor hallado = busca(); !hallado.isNull(); hallado = busca())
                hallado.removeSelectedText();
        }
        Avisa(pTexto, szPerdidos);
    });
}

QString AjustaTextoACampo(QString const &szTexto, VCMapObjeto const *pCampo, QWidget *pDonde)
{
    const QString szPerdidos = pCampo && EsCampoAlfabetico(GetTipoCampo(pCampo)) ? CaracteresSinSitio(GetTipoCampo(pCampo), szTexto) : QString();
    if (szPerdidos.isEmpty())
        return szTexto;
    Avisa(pDonde, szPerdidos);
    return ValidadorDeAlfabeto::QuitaCaracteres(szTexto, szPerdidos);
}
