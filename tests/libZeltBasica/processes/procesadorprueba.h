/*
 * Gives tests processors that run without a server. EnPrueba overrides the server requests of a
 * processor class: transactions are only numbered and logged in the one ServidorEnMemoria, global
 * baskets do nothing, and new processors come from the test classes below. SinOrigenPrueba runs an
 * object without records, FichaProcesadorPrueba works on one record and ListaPrueba on a list
 * whose records lie in FichaPrueba::fichas. The state of ServidorEnMemoria lasts as long as the
 * program, so a test that reads or changes it must set it back first.
 */
#pragma once
#include "../model/fichaprueba.h"
#include "procesotexto.h"
#include "boxes/registry/vcmapestibador.h"
#include "formula/vccalculador.h"
#include "formula/vcformula.h"
#include "formula/vcvalorformula.h"
#include "model/vcmapobjeto.h"
#include "processes/vcintento.h"
#include "processes/vcprocesadorficha.h"
#include "processes/vcprocesadorlista.h"
#include "processes/vcprocesadorsinorigen.h"
#include "records/vcregistro.h"
#include "processes/vcrunvariables.h"
#include "records/vctabladir.h"
#include "script/evaluacionscript.h"
#include "script/vckorlanrootobjectforscript.h"
#include "records/vckeyarray.h"
#include <QStringList>
#include <functional>

// Replaces the server in tests with processors. Their tables are in memory. The requests
// that a server would get are listed in diario.
struct ServidorEnMemoria
{
    // A refused confirmation is listed too, as "falla 1".
    QStringList diario;                                   // "abre 1", "confirma 1", "deshace 1"…
    unsigned int nTransaccion = 0;                        // number of the last transaction
    // The answer that FinalizarTransaccion() will give. Set it to false to test a failing
    // confirmation.
    bool bConfirma = true;
    QList<int> valoresClave;                              // number of key values for each list that was loaded
    // Called with the processor when a global value without index is set, so that a test can act
    // at that moment. When it is empty, nothing happens.
    std::function<void(VCProcesador &)> alModificarGlobal;
    // The object is created on the first call and shared by all processors of the test program.
    static ServidorEnMemoria &Actual()
    {
        static ServidorEnMemoria servidor;
        return servidor;
    }
};

// The object theRoot of scripts.
class RaizPrueba : public VCKorlanRootObjectForScript
{
public:
    using VCKorlanRootObjectForScript::VCKorlanRootObjectForScript;
    // Scripts get their processors from the factories of the processor they run in, so these are
    // test processors as well. They have no parent, as the factories without "Sub" set none.
    VCProcesador *CrearProcesadorSinOrigen() override { return GetProcesador()->CrearProcesadorSinOrigen(nullptr); }
    VCProcesador *CrearProcesadorFicha(VCIdentificadorRef const &tabla) override { return GetProcesador()->CrearProcesadorFicha(tabla); }
    VCProcesador *CrearProcesadorLista(VCIdentificadorRef const &tabla) override { return GetProcesador()->CrearProcesadorLista(tabla); }
    // Objects are not run from scripts here: the result is null and the bool keeps its value.
    VCProcesador *EjecutarObjeto(VCMapObjeto const *, VCProcesador *, bool &) override { return nullptr; }
};

// Base is one of the processor classes of the library. As it is a template parameter, its members
// are only found through this->.
template <typename Base>
class EnPrueba : public Base
{
public:
    using Base::Base;

    VCDato CalcularFormula(VCFormula const &formula) override { return this->m_pCalculador->Calcular(formula); }
    VCValorFormula CalcularValor(VCFormula const &formula) override { return this->m_pCalculador->CalcularValor(formula); }

    // The number is kept in the main processor, so subprocessors take part in the same
    // transaction. Only the first start takes a new number and logs it, for example "abre 1"; a
    // start inside a transaction logs nothing and still returns true. Starts are not counted, so
    // one end closes the transaction.
    bool IniciarTransaccion(QString const &) override
    {
        if (!this->HayTransaccionPrevia())
            Anota("abre", this->GetProcesadorPrincipal()->m_nTransaccion = ++ServidorEnMemoria::Actual().nTransaccion);
        return true;
    }
    // Without an open transaction there is nothing to confirm, and that counts as success.
    bool FinalizarTransaccion() override
    {
        if (!this->HayTransaccionPrevia())
            return true;
        const bool bConfirma = ServidorEnMemoria::Actual().bConfirma;
        // The number is read and set to 0 in one step, whether the confirmation succeeds or not.
        // The copy is still needed for the log and for VCIntento.
        const unsigned int nTransaccion = std::exchange(this->GetProcesadorPrincipal()->m_nTransaccion, 0);
        Anota(bConfirma ? "confirma" : "falla", nTransaccion);
        // With |= a refused confirmation does not erase the mark of an earlier one that succeeded.
        this->GetProcesadorPrincipal()->m_bTransaccionFinalizada |= bConfirma;
        if (bConfirma)
            VCIntento::Confirma(this->GetProcesadorPrincipal()->m_szTitulo, nTransaccion);
        return bConfirma;
    }
    // Logs "deshace" with the number and sets it to 0. With no open transaction it does nothing
    // and returns true.
    bool AbortarTransaccion() override
    {
        if (this->HayTransaccionPrevia())
            Anota("deshace", std::exchange(this->GetProcesadorPrincipal()->m_nTransaccion, 0));
        return true;
    }

    // Global baskets do not exist in these tests: changes are dropped, requests for a basket give
    // null and a search answers NoEsta.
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
    // PonFichaMemoria() files the new record under szNombre and returns it.
    VCFicha *CrearNuevaFichaMemoria(QString const &szNombre, VCIdentificadorRef &tabla) override { return this->PonFichaMemoria(szNombre, new FichaPrueba(Tabla(tabla))); }
    // The copy is first created empty for the same table and then filled, because CopyFrom() needs
    // a record to write to.
    VCFicha *CrearCopiaFichaMemoria(QString const &szNombre, VCFicha const *pFicha) override
    {
        VCFicha *pCopia = this->PonFichaMemoria(szNombre, new FichaPrueba(pFicha->m_pRegistro->GetMapTabla()));
        pCopia->CopyFrom(pFicha);
        return pCopia;
    }
    // The value itself is not stored; only the hook in ServidorEnMemoria learns of the change. The
    // overload with an index below does not call the hook and returns false.
    void SetDatoGlobal(VCIdentificadorRef const &, VCDato const &) override
    {
        if (ServidorEnMemoria::Actual().alModificarGlobal)
            ServidorEnMemoria::Actual().alModificarGlobal(*this);
    }
    bool SetDatoGlobal(VCIdentificadorRef const &, int, VCDato const &) override { return false; }

    // These factories are defined at the end of the file, because they create classes that derive
    // from this template and are not yet known here.
    VCProcesador *CrearProcesadorFicha(VCIdentificadorRef const &tabla) override;
    VCProcesador *CrearProcesadorFicha(VCFicha const *pFicha) override;
    VCProcesador *CrearProcesadorLista(VCIdentificadorRef const &tabla) override;
    VCProcesador *CrearProcesadorSinOrigen(VCMapObjeto const *pObjeto) override;
    // A subprocessor is made by the plain factory and then gets this processor as its parent.
    VCProcesador *CrearSubProcesadorFicha(VCIdentificadorRef const &tabla) override { return Hijo(CrearProcesadorFicha(tabla)); }
    VCProcesador *CrearSubProcesadorFicha(VCFicha const *pFicha) override { return Hijo(CrearProcesadorFicha(pFicha)); }
    VCProcesador *CrearSubProcesadorLista(VCIdentificadorRef const &tabla) override { return Hijo(CrearProcesadorLista(tabla)); }
    VCProcesador *CargarLista(VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &, QList<VCDato> const &valores) override;
    // Lists from a complex index are not supported: the result is null, and nothing is added to
    // valoresClave.
    VCProcesador *CargarListaIndiceComplejo(VCIdentificadorRef const &, QList<VCDato> const &) override { return nullptr; }
    VCKorlanRootObjectForScript *CrearRootForJavaScript() override { return new RaizPrueba(this, nullptr); }
    void ConectarObjetosFromPlanoToJavaScript(QScriptEngine &) override {}

protected:
    static VCMapObjeto const *Tabla(VCIdentificadorRef const &tabla) { return GetEstibador()->GetObjeto(EMITipoMapObjeto::Tabla, tabla); }
    // Sets the parent and returns the same pointer with its own type, so callers can still reach
    // members of the concrete class, such as m_pFicha.
    template <typename Procesador>
    Procesador *Hijo(Procesador *pProcesador)
    {
        pProcesador->SetProcesadorPadre(this);
        return pProcesador;
    }

private:
    // Adds an entry such as "abre 1": the word, a space and the number.
    static void Anota(char const *szQue, unsigned int nTransaccion)
    {
        ServidorEnMemoria::Actual().diario.append(QStringLiteral("%1 %2").arg(QLatin1String(szQue)).arg(nTransaccion));
    }
};

// Runs a process or another object that has no record of its own. Formulas are calculated against
// the object itself.
class SinOrigenPrueba : public EnPrueba<VCProcesadorSinOrigen>
{
public:
    explicit SinOrigenPrueba(VCMapObjeto const *pObjeto)
    {
        SetCalculador(new VCCalculador(pObjeto));
        InitObjetoMain(pObjeto);
    }
    // The duplicate works on the same main object, but no variable values are copied to it here.
    VCProcesador *DuplicarProcesador() override { return new SinOrigenPrueba(m_pMOMain); }
    // Gives "?" for a variable that does not exist, which keeps it apart from an empty one in
    // comparisons.
    QString Variable(char const *szID) const
    {
        VCDato const *pDato = m_pRunVariables->GetDato(VCIdentificadorPrimario(szID));
        return pDato ? pDato->GetTexto() : QStringLiteral("?");
    }
};

// Works on one record. m_bFichaAjena tells whether the record belongs to somebody else; only an
// own record is deleted when another takes its place.
class FichaProcesadorPrueba : public EnPrueba<VCProcesadorFicha>
{
public:
    explicit FichaProcesadorPrueba(VCMapObjeto const *pTabla) { Pon(new FichaPrueba(pTabla), false); }
    // Replaces the record with one that stays the property of the caller, who must keep it alive
    // while this processor uses it.
    void SetFichaDeTrabajo(VCFicha *pFicha) override
    {
        if (!m_bFichaAjena)
            delete m_pFicha;
        Pon(pFicha, true);
    }
    // The duplicate has its own record with the same contents, so later changes to one do not show
    // in the other.
    VCProcesador *DuplicarProcesador() override
    {
        FichaProcesadorPrueba *pCopia = new FichaProcesadorPrueba(GetMapTabla());
        pCopia->m_pFicha->CopyFrom(m_pFicha);
        return pCopia;
    }
    // Here both processors work on one record, and changes through one are seen by the other. The
    // empty record that the constructor made is deleted by SetFichaDeTrabajo().
    VCProcesadorFicha *DuplicarProcesadorConMismaFicha() override
    {
        FichaProcesadorPrueba *pCopia = new FichaProcesadorPrueba(GetMapTabla());
        pCopia->SetFichaDeTrabajo(m_pFicha);
        return pCopia;
    }
    // The child gets a copy of the master record that the field points to. If there is no such
    // master, no processor is created and the result is null.
    VCProcesador *CrearSubProcesadorFichaMaestroLee(VCIdentificadorPrimario const &idCampo) override
    {
        VCFicha const *pMaestro = m_pFicha->TicarMaestro(idCampo);
        if (!pMaestro)
            return nullptr;
        FichaProcesadorPrueba *pProcesador = Hijo(new FichaProcesadorPrueba(pMaestro->m_pRegistro->GetMapTabla()));
        pProcesador->m_pFicha->CopyFrom(pMaestro);
        return pProcesador;
    }
    // Nothing is locked in memory, so the first argument is ignored and this is a plain read.
    VCProcesador *CrearSubProcesadorFichaMaestroLockLee(unsigned int, VCIdentificadorPrimario const &idCampo) override { return CrearSubProcesadorFichaMaestroLee(idCampo); }
    bool ModificarFichaNoAsegurada() override { return m_pFicha->Modificar(0); }

private:
    // The calculator is bound to the buffer of one record. It must be renewed with each change of
    // record, or formulas would go on reading the previous one.
    void Pon(VCFicha *pFicha, bool bAjena)
    {
        m_pFicha = pFicha;
        m_bFichaAjena = bAjena;
        SetCalculador(new VCCalculador(pFicha->m_pRegistro));
    }
};

// Holds record numbers in its list and one current record in m_registro. The stored bytes belong
// to the table and not to the list, so a record added through one ListaPrueba can be read through
// another of the same table.
class ListaPrueba : public EnPrueba<VCProcesadorLista>
{
public:
    explicit ListaPrueba(VCMapObjeto const *pTabla)
        : m_registro(pTabla)
        , m_pFichas(&FichaPrueba::fichas[pTabla])
    {
        SetCalculador(new VCCalculador(&m_registro));
    }
    // Stores a record and adds it to the list.
    void Agrega(VCRegistro const &registro)
    {
        // Append first, because the new size is the record number. Numbers start at 1: the first
        // record has number 1 and lies at position 0.
        m_pFichas->append(registro.GetBuffer());
        m_pTabladir->Add(unsigned(m_pFichas->size()));
    }
    // Copies the list of record numbers. The stored records are shared through the table, and the
    // current record is not carried over.
    VCProcesador *DuplicarProcesador() override
    {
        ListaPrueba *pCopia = new ListaPrueba(m_registro.GetMapTabla());
        pCopia->SetTabladir(new VCTabladir(GetTabladir()));
        return pCopia;
    }
    VCProcesador *CrearProcesadorFichaMismaTabla() override { return new FichaProcesadorPrueba(GetMapTabla()); }
    VCProcesador *CrearSubProcesadorFichaMismaTabla() override { return Hijo(new FichaProcesadorPrueba(GetMapTabla())); }
    VCProcesadorLista *CrearSubProcesadorListaMismaTabla() override { return Hijo(new ListaPrueba(GetMapTabla())); }
    // No records are read in advance; the answer is simply how many the list has.
    unsigned int OptimizaLecturas(unsigned int, VCFicha *) override { return GetTabladir().GetCuenta(); }
    bool LeerFicha(unsigned int nDir) override
    {
        // Fails for number 0, for a number past the end (3 when two records are stored) and for an
        // entry without bytes. m_registro then keeps the record read before.
        if (!nDir || nDir > unsigned(m_pFichas->size()) || m_pFichas->at(int(nDir) - 1).isEmpty())
            return false;
        QByteArray const &ficha = m_pFichas->at(int(nDir) - 1);
        m_registro.CargaBytes(nDir, ficha.constData(), ficha.size());        // as from the client's cache
        return true;
    }
    bool IsEmptyCampo(int nCampo) override { return m_registro.IsEmpty(nCampo); }
    void GetCampo(int nCampo, VCDato &dato) override { m_registro.GetCampo(nCampo, dato); }
    void GetCampo(int nCampo, QVariant &valor) override { m_registro.GetCampo(nCampo, valor); }
    void GetCampo(QString const &szCampo, VCDato &dato) override { m_registro.GetCampo(Numero(szCampo), dato); }
    void GetCampoBuffer(int nCampo, QByteArray &bytes) override { m_registro.GetCampoBuffer(nCampo, bytes); }
    void GetCampoBuffer(QString const &szCampo, QByteArray &bytes) override { m_registro.GetCampoBuffer(Numero(szCampo), bytes); }

    VCRegistro m_registro;                                // current record

private:
    QList<QByteArray> *m_pFichas;                         // records of the table, by record number

    // Turns a field name into its place in the table, for the access functions that take a name.
    int Numero(QString const &szCampo) const { return m_registro.GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, VCIdentificadorPrimario(szCampo)); }
};

template <typename Base>
VCProcesador *EnPrueba<Base>::CrearProcesadorFicha(VCIdentificadorRef const &tabla)
{
    return new FichaProcesadorPrueba(Tabla(tabla));
}

template <typename Base>
VCProcesador *EnPrueba<Base>::CrearProcesadorFicha(VCFicha const *pFicha)
{
    // Only the table is taken from pFicha; its contents are not copied, so the new processor
    // starts with a fresh record.
    return new FichaProcesadorPrueba(pFicha->m_pRegistro->GetMapTabla());
}

template <typename Base>
VCProcesador *EnPrueba<Base>::CrearProcesadorLista(VCIdentificadorRef const &tabla)
{
    return new ListaPrueba(Tabla(tabla));
}

template <typename Base>
VCProcesador *EnPrueba<Base>::CrearProcesadorSinOrigen(VCMapObjeto const *pObjeto)
{
    return new SinOrigenPrueba(pObjeto);
}

// Does not search: the key values are only counted in valoresClave, and the list that comes back
// has had no records added. A test checks in this way how many values a process passed.
template <typename Base>
VCProcesador *EnPrueba<Base>::CargarLista(VCIdentificadorRef const &tabla, VCIdentificadorPrimario const &, QList<VCDato> const &valores)
{
    // For an unknown table the result is null and nothing is counted.
    if (!Tabla(tabla))
        return nullptr;
    ServidorEnMemoria::Actual().valoresClave.append(valores.size());
    return CrearProcesadorLista(tabla);
}
