#pragma once
#include "boxes/vcmapestibador.h"
#include "catalogue/instruccion.h"
#include "catalogue/variable.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "formula/vcvalorformula.h"
#include "model/vcmapobjeto.h"
#include "processes/vcprocesadorlista.h"
#include "processes/vcprocesadorsinorigen.h"
#include "processes/vcregistro.h"
#include "processes/vcrunvariables.h"
#include "processes/vctabladir.h"
#include <QHash>
#include <QStringList>
#include <functional>

// Processors over tables in memory. What a server would be asked for goes to a journal.
struct ServidorPrueba
{
    QStringList diario;                                   // abre 1, confirma 1, deshace 1 …
    unsigned int nTransaccion = 0;                        // the last one opened
    bool bConfirma = true;
    QHash<VCMapObjeto const *, QHash<unsigned int, QByteArray>> fichas;      // by table and position
    QMap<QString, VCDato> globales;
    std::function<void(VCProcesador &)> alModificarGlobal;
    static ServidorPrueba &Actual()
    {
        static ServidorPrueba servidor;
        return servidor;
    }
};

class ListaPrueba;

template <typename Base>
class EnPrueba : public Base
{
public:
    using Base::Base;

    VCDato CalcularFormula(VCFormula const &formula) override { return this->m_pCalculador->Calcular(formula); }

    bool IniciarTransaccion(QString const &) override
    {
        if (!this->HayTransaccionPrevia())
            Anota("abre", this->GetProcesadorPrincipal()->m_nTransaccion = ++ServidorPrueba::Actual().nTransaccion);
        return true;
    }
    bool FinalizarTransaccion() override
    {
        if (!this->HayTransaccionPrevia())
            return true;
        const bool bConfirma = ServidorPrueba::Actual().bConfirma;
        Anota(bConfirma ? "confirma" : "falla", std::exchange(this->GetProcesadorPrincipal()->m_nTransaccion, 0));
        this->GetProcesadorPrincipal()->m_bTransaccionFinalizada |= bConfirma;
        return bConfirma;
    }
    bool AbortarTransaccion() override
    {
        if (this->HayTransaccionPrevia())
            Anota("deshace", std::exchange(this->GetProcesadorPrincipal()->m_nTransaccion, 0));
        return true;
    }

    void ClearCestaGlobal(VCIdentificadorRef const &) override {}
    void SetTabladirCestaGlobal(VCIdentificadorRef const &, VCTabladir const *) override {}
    VCProcesador *CrearSubProcesadorCestaGlobal(VCIdentificadorRef const &) override { return nullptr; }
    VCTabladir *CrearCopiaCestaGlobal(VCIdentificadorRef const &) override { return nullptr; }
    void AddTabladirCestaGlobal(VCIdentificadorRef const &, VCTabladir &) override {}
    void AddDirCestaGlobal(VCIdentificadorRef const &, unsigned int) override {}
    void QuitarTabladirDeCestaGlobal(VCIdentificadorRef const &, VCTabladir &) override {}
    void QuitarDirDeCestaGlobal(VCIdentificadorRef const &, unsigned int) override {}
    void CruzarTabladirConCestaGlobal(VCIdentificadorRef const &, VCTabladir &) override {}
    unsigned int LocalizarDirEnCestaGlobal(VCIdentificadorRef const &, unsigned int) override { return VCTabladir::NoEsta; }
    VCFicha *CrearNuevaFichaMemoria(QString const &, VCIdentificadorRef &) override { return nullptr; }
    VCFicha *CrearCopiaFichaMemoria(QString const &, VCFicha const *) override { return nullptr; }
    void SetDatoGlobal(VCIdentificadorRef const &variable, VCDato const &dato) override
    {
        ServidorPrueba::Actual().globales.insert(variable.GetTexto(), dato);
        if (ServidorPrueba::Actual().alModificarGlobal)
            ServidorPrueba::Actual().alModificarGlobal(*this);
    }
    bool SetDatoGlobal(VCIdentificadorRef const &, int, VCDato const &) override { return false; }

    VCProcesador *CrearProcesadorFicha(VCIdentificadorRef const &) override { return nullptr; }
    VCProcesador *CrearProcesadorFicha(VCFicha const *) override { return nullptr; }
    VCProcesador *CrearProcesadorLista(VCIdentificadorRef const &tabla) override;
    VCProcesador *CrearProcesadorSinOrigen(VCMapObjeto const *pObjeto) override;
    VCProcesador *CrearSubProcesadorFicha(VCIdentificadorRef const &) override { return nullptr; }
    VCProcesador *CrearSubProcesadorFicha(VCFicha const *) override { return nullptr; }
    VCProcesador *CrearSubProcesadorLista(VCIdentificadorRef const &tabla) override
    {
        VCProcesador *pLista = CrearProcesadorLista(tabla);
        pLista->SetProcesadorPadre(this);
        return pLista;
    }
    VCProcesador *CargarLista(VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &, QList<VCDato> const &valores) override;
    VCProcesador *CargarListaIndiceComplejo(VCIdentificadorRef const &, QList<VCDato> const &) override { return nullptr; }
    VCKorlanRootObjectForScript *CrearRootForJavaScript() override { return nullptr; }
    void ConectarObjetosFromPlanoToJavaScript(QScriptEngine &) override {}

private:
    static void Anota(char const *szQue, unsigned int nTransaccion)
    {
        ServidorPrueba::Actual().diario.append(QStringLiteral("%1 %2").arg(QLatin1String(szQue)).arg(nTransaccion));
    }
};

class SinOrigenPrueba : public EnPrueba<VCProcesadorSinOrigen>
{
public:
    explicit SinOrigenPrueba(VCMapObjeto const *pObjeto)
    {
        SetCalculador(new VCCalculador(pObjeto));
        InitObjetoMain(pObjeto);
    }
    VCProcesador *DuplicarProcesador() override { return new SinOrigenPrueba(m_pMOMain); }
    QString Variable(char const *szID) const
    {
        VCDato const *pDato = m_pRunVariables->GetDato(VCIdentificadorPrimario(szID));
        return pDato ? pDato->GetTexto() : QStringLiteral("?");
    }
};

class ListaPrueba : public EnPrueba<VCProcesadorLista>
{
public:
    explicit ListaPrueba(VCMapObjeto const *pTabla)
        : m_registro(pTabla)
    {
        SetCalculador(new VCCalculador(&m_registro));
    }
    // Stores a record and puts it into the list.
    void Agrega(VCRegistro const &registro)
    {
        auto &fichas = ServidorPrueba::Actual().fichas[m_registro.GetMapTabla()];
        const unsigned int nDir = unsigned(fichas.size()) + 1;
        fichas.insert(nDir, registro.GetBuffer());
        m_pTabladir->Add(nDir);
    }
    VCProcesador *DuplicarProcesador() override
    {
        ListaPrueba *pCopia = new ListaPrueba(m_registro.GetMapTabla());
        pCopia->SetTabladir(new VCTabladir(GetTabladir()));
        return pCopia;
    }
    VCProcesador *CrearProcesadorFichaMismaTabla() override { return nullptr; }
    VCProcesador *CrearSubProcesadorFichaMismaTabla() override { return nullptr; }
    VCProcesadorLista *CrearSubProcesadorListaMismaTabla() override
    {
        ListaPrueba *pLista = new ListaPrueba(m_registro.GetMapTabla());
        pLista->SetProcesadorPadre(this);
        return pLista;
    }
    bool LeerFicha(unsigned int nDir) override
    {
        auto const &fichas = ServidorPrueba::Actual().fichas[m_registro.GetMapTabla()];
        const auto it = fichas.constFind(nDir);
        if (it == fichas.constEnd())
            return false;
        m_registro.SetBuffer(it.value());
        m_registro.m_nPosicion = nDir;
        return true;
    }
    bool IsEmptyCampo(int nCampo) override { return m_registro.IsEmpty(nCampo); }
    void GetCampo(int nCampo, VCDato &dato) override { m_registro.GetCampo(nCampo, dato); }
    void GetCampo(int nCampo, QVariant &valor) override { m_registro.GetCampo(nCampo, valor); }
    void GetCampo(QString const &szCampo, VCDato &dato) override { m_registro.GetCampo(Numero(szCampo), dato); }
    void GetCampoBuffer(int nCampo, QByteArray &bytes) override { m_registro.GetCampoBuffer(nCampo, bytes); }
    void GetCampoBuffer(QString const &szCampo, QByteArray &bytes) override { m_registro.GetCampoBuffer(Numero(szCampo), bytes); }

    VCRegistro m_registro;                                // the current one

private:
    int Numero(QString const &szCampo) const { return m_registro.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(szCampo)); }
};

template <typename Base>
VCProcesador *EnPrueba<Base>::CrearProcesadorLista(VCIdentificadorRef const &tabla)
{
    return new ListaPrueba(GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla));
}

template <typename Base>
VCProcesador *EnPrueba<Base>::CrearProcesadorSinOrigen(VCMapObjeto const *pObjeto)
{
    return new SinOrigenPrueba(pObjeto);
}

// As many records as there are values.
template <typename Base>
VCProcesador *EnPrueba<Base>::CargarLista(VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &, QList<VCDato> const &valores)
{
    if (!GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla))
        return nullptr;
    VCProcesadorLista *pLista = static_cast<VCProcesadorLista *>(CrearProcesadorLista(tabla));
    for (int i = 0; i < valores.size(); i++)
        pLista->AddDir(unsigned(i) + 1);
    return pLista;
}

// --- Processes as text: a line for each instruction, "Command | parameter 1 | parameter 2 …". Blanks at its beginning put it
// inside the one above, a hyphen disables it ---------------------------------------------------------------------------

inline EMIComandoInstruccion ComandoDe(QString const &szNombre)
{
    static const QHash<QString, int> comandos {
#define COMANDO(codigo, comando, ...) {QStringLiteral(#comando), codigo},
#include "catalogue/instruinfo.def"
#undef COMANDO
    };
    if (!comandos.contains(szNombre))
        qFatal("no command %s", qPrintable(szNombre));
    return EMIComandoInstruccion(comandos.value(szNombre));
}

inline void EscribeProceso(VCMapObjeto *pProceso, char const *szTexto)
{
    QList<QPair<int, VCMapObjeto *>> abiertas {{-1, pProceso}};
    const QStringList lineas = QString::fromUtf8(szTexto).split(QLatin1Char('\n'), Qt::SkipEmptyParts);
    for (QString const &szLinea : lineas) {
        const QString szInstr = szLinea.trimmed();
        const int nSangria = szLinea.indexOf(szInstr);
        while (abiertas.last().first >= nSangria)
            abiertas.removeLast();
        QStringList partes = szInstr.split(QLatin1Char('|'));
        const bool bDesactivada = partes.first().startsWith(QLatin1Char('-'));
        VCMapObjeto *pInstr = abiertas.last().second->NewObjeto(EMITipoMapObjeto::Instruccion);
        SetComandoInstruccion(pInstr, ComandoDe(partes.takeFirst().mid(bDesactivada).trimmed()));
        for (int n = 0; n < partes.size(); n++)
            SetParamInstruccion(pInstr, n + 1, partes.at(n).trimmed());
        if (bDesactivada)
            SetDesactivadaInstruccion(pInstr, true);
        abiertas.append({nSangria, pInstr});
    }
}

inline VCMapObjeto *CreaVariable(VCMapObjeto *pObjeto, char const *szID, EMITipoVariable eTipo, bool bArray = false)
{
    VCMapObjeto *pVariable = pObjeto->NewObjeto(EMITipoMapObjeto::Variable);
    pVariable->SetIdentificadorOnly(VCIdentificadorPrimario(szID), false);
    SetTipoVariable(pVariable, eTipo);
    SetArrayVariable(pVariable, bArray);
    return pVariable;
}
