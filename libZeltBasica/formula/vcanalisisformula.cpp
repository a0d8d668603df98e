#include "vcanalisisformula.h"
#include "funcionesformula.h"
#include "vccalculador.h"
#include "vccompiladorformula.h"
#include "vcformula.h"
#include <QCoreApplication>
#include <QRegularExpression>

VCAnalisisFormula::VCAnalisisFormula(QString const &szFormula)
{
    if (VCFormula::EsJavaScript(szFormula)) {
        m_nClase = VCFormula::eScript;
        m_bSoloCampos = false;
        m_szCompacto = szFormula;
        LeeCamposDeScript(szFormula);
        return;
    }
    LeeNombres(szFormula);
    VCCompiladorFormula(szFormula, *this).Compila();
    m_pasos.shrink_to_fit();
    m_literales.shrink_to_fit();
    m_nombres.shrink_to_fit();
}

QString VCAnalisisFormula::GetError() const
{
    if (!m_szError)
        return QString();
    const QString szError = QCoreApplication::translate("VCCalculador", m_szError);
    return szError.contains(QLatin1String("%1")) ? szError.arg(m_szErrorDe) : szError;
}

void VCAnalisisFormula::AddCampo(VCIdentificadorPrimario const &id)
{
    if (!m_campos.contains(id))
        m_campos.append(id);
}

// Those that it names where it reads them, as in theRegister.fieldToInt("CLIENTE.ID").
void VCAnalisisFormula::LeeCamposDeScript(QString const &szScript)
{
    static const QRegularExpression lectura(
        QStringLiteral("\\btheRegister\\s*\\.\\s*(?:\\w*[fF]ield\\w*|calcDynamicFormula)\\s*\\(\\s*[\"']([^\"'.]+)"));
    for (QRegularExpressionMatchIterator it = lectura.globalMatch(szScript); it.hasNext();)
        AddCampo(VCIdentificadorPrimario(it.next().captured(1)));
}

// Works on the words alone: an unknown function or a missing bracket does not spoil it.
void VCAnalisisFormula::LeeNombres(QString const &szFormula)
{
    using Lexico = VCLexicoFormula;
    Lexico lexico(szFormula);
    int nPalabras = 0;
    bool bCompacto = true;
    QString szCompacto;
    VCLexicoFormula::Palabra anterior;
    for (Lexico::Palabra palabra = lexico.Siguiente(); palabra.ePalabra != Lexico::eFin; palabra = lexico.Siguiente()) {
        const QStringRef sz = lexico.Nombre(palabra);
        nPalabras++;
        int nClase = VCFormula::eCualquiera;
        bool bSoloCampos = !palabra.bRota;
        switch (palabra.ePalabra) {
        case Lexico::eCampo: {
            const QStringRef szPrimero = sz.left(sz.indexOf(QLatin1Char('.')));
            bool bRuta = !palabra.bRota;
            for (QStringRef const &szParte : sz.split(QLatin1Char('.')))
                bRuta = bRuta && Lexico::EsIdentificador(szParte);
            if (bRuta)
                nClase = szPrimero.size() == sz.size() ? VCFormula::eCampo : VCFormula::eRutaCampo;
            if (Lexico::EsIdentificador(szPrimero))
                AddCampo(VCIdentificadorPrimario(szPrimero.toString()));
            break;
        }
        case Lexico::eVariableGlobal:
        case Lexico::eConstante:
        case Lexico::eFuncion:
        case Lexico::eLibreria: {
            const bool bLibreria = palabra.ePalabra == Lexico::eLibreria;
            const QStringRef szRef = bLibreria ? sz.left(sz.lastIndexOf(QLatin1Char('.'))) : sz;
            VCIdentificadorRef ref;
            if (!palabra.bRota && Lexico::EsReferencia(szRef) && ref.SetID(szRef.toString())) {
                m_referencias.append(ref);
                if (palabra.ePalabra == Lexico::eVariableGlobal)
                    nClase = VCFormula::eVariableGlobal;
            }
            bSoloCampos = palabra.ePalabra == Lexico::eConstante;
            break;
        }
        case Lexico::eVariableLocal:
            nClase = !palabra.bRota && Lexico::EsIdentificador(sz) ? VCFormula::eVariableLocal : VCFormula::eCualquiera;
            bSoloCampos = false;
            break;
        case Lexico::eNombre: {
            const Lexico::EClaseNombre eClase = Lexico::ClaseNombre(sz);
            nClase = !palabra.bRota && eClase == Lexico::eLocal ? VCFormula::eVariableLocal : VCFormula::eCualquiera;
            bSoloCampos = eClase <= Lexico::eBinario;
            break;
        }
        case Lexico::eLlamada: {
            const QString szLlamada = sz.toString() + QLatin1Char('(');
            if (anterior.ePalabra == Lexico::eDelimitador && szFormula[anterior.nInicio] == QLatin1Char(':')) {
                const int nFuncion = VCCalculador::AveriguaFuncionCampo(szLlamada.constData());
                bSoloCampos = nFuncion >= 0 && nFuncion != VCCalculador::eIsModified && nFuncion != VCCalculador::eCalcDynamicFormula;
            } else {
                const int nFuncion = BuscaFuncionFormula(sz.toString());
                const VCFilaFuncion::EForma eForma = nFuncion < 0 ? VCFilaFuncion::Variables : FuncionFormula(nFuncion).pFila->eForma;
                bSoloCampos = eForma == VCFilaFuncion::Normal || (eForma >= VCFilaFuncion::Si && eForma <= VCFilaFuncion::PrimeroLleno);
            }
            break;
        }
        case Lexico::eCampoExtension:
        case Lexico::eRemota: bSoloCampos = false; break;
        default: break;
        }
        m_bSoloCampos = m_bSoloCampos && bSoloCampos;
        m_nClase = nPalabras == 1 ? nClase : int(VCFormula::eCualquiera);

        // Blanks inside a word are kept out too, but for those of texts.
        if (palabra.ePalabra == Lexico::eTexto) {
            szCompacto += szFormula.midRef(palabra.nInicio, palabra.nFin - palabra.nInicio);
        } else {
            for (int i = palabra.nInicio; i < palabra.nFin; i++) {
                if (!Lexico::EsBlanco(szFormula[i]))
                    szCompacto += szFormula[i];
            }
        }
        bCompacto = bCompacto && szCompacto.size() == palabra.nFin;
        anterior = palabra;
    }
    m_szCompacto = bCompacto && szCompacto.size() == szFormula.size() ? szFormula : szCompacto;      // shared when equal
    if (lexico.FaltaComilla()) {
        m_nClase = VCFormula::eCualquiera;
        m_bSoloCampos = false;
        m_campos.clear();
        m_referencias.clear();
    }
}
