/*
 * Keeps the records of a VCFicha as byte arrays in memory, so that tests can add, read, change and
 * delete without files. The bytes pass between m_pRegistro and a static hash that has one list per
 * table, so objects over the same table see the same records, also those that TicarMaestro uses
 * for linked tables. Agregar and Leer set the record number on which Modificar and Eliminar then
 * work. Index, history and object field methods only give fixed negative answers.
 */
#pragma once
#include "catalogue/dictionary/campo.h"
#include "catalogue/dictionary/tabla.h"
#include "formula/vccalculador.h"
#include "model/values/vcdato.h"
#include "records/vcficha.h"
#include "records/vcregistro.h"
#include <QHash>
#include <QVariant>

// A VCFicha whose records are in memory, in a list for each table. A record number is the place in that list, from 1.
class FichaPrueba : public VCFicha
{
public:
    // The base constructor must have set m_pRegistro, because the calculator is built on it. The
    // qualified call says plainly that no override of a derived class runs here.
    explicit FichaPrueba(VCMapObjeto const *pTabla) : VCFicha(pTabla) { FichaPrueba::CrearCalculador(); }
    FichaPrueba(FichaPrueba const &otra) : VCFicha(otra) { FichaPrueba::CrearCalculador(); }
    using VCFicha::GetCampo;

    void CrearCalculador() override { m_pCalculador = new VCCalculador(m_pRegistro); }
    void GetCampo(int n, QString &v) override { m_pRegistro->GetCampo(n, v); }
    void GetCampo(int n, QString &v, QString const &f) override { m_pRegistro->GetCampo(n, v, f); }
    void GetCampo(int n, VCDecimal &v) override { m_pRegistro->GetCampo(n, v); }
    void GetCampo(int n, QDate &v) override { m_pRegistro->GetCampo(n, v); }
    void GetCampo(int n, QTime &v) override { m_pRegistro->GetCampo(n, v); }
    void GetCampo(int n, QDateTime &v) override { m_pRegistro->GetCampo(n, v); }
    void GetCampo(int n, bool &v) override { m_pRegistro->GetCampo(n, v); }
    void GetCampo(int n, VCDato &v) override { m_pRegistro->GetCampo(n, v); }
    void GetCampo(int n, QVariant &v) override { m_pRegistro->GetCampo(n, v); }
    bool GetCampo(QString const &, VCDato &) override { return false; }
    bool GetCampo(QString const &, VCDato &, QString const &) override { return false; }

    // The number is the list size plus one: 1 for an empty table, stored at index 0. Deleted
    // places still count, so a number isn't given twice.
    bool Agregar(unsigned int) override
    {
        m_pRegistro->m_nDir = unsigned(Fichas().size()) + 1;
        Fichas().append(m_pRegistro->GetBuffer());
        return true;
    }
    // Init comes first, so a failed read leaves no values of the record read before.
    bool Leer(unsigned int nPosicion) override
    {
        Init();
        // Zero must be ruled out before 1 is subtracted. An empty byte array marks a deleted
        // record.
        if (!nPosicion || nPosicion > unsigned(Fichas().size()) || Fichas().at(int(nPosicion) - 1).isEmpty())
            return false;
        m_pRegistro->SetBuffer(Fichas().at(int(nPosicion) - 1));
        m_pRegistro->m_nDir = nPosicion;
        return true;
    }
    bool LockLeer(unsigned int nPosicion, unsigned int) override { return Leer(nPosicion); }
    bool Modificar(unsigned int) override
    {
        if (!Existe())
            return false;
        Fichas()[int(GetDir()) - 1] = m_pRegistro->GetBuffer();
        m_pRegistro->IgualaBuffers();
        return true;
    }
    // Empties the place but keeps it in the list, so later records keep their numbers. With three
    // records, after deleting 2, Leer(2) fails, Leer(3) still works and the next Agregar gives 4.
    bool Eliminar(unsigned int) override
    {
        if (!Existe())
            return false;
        Fichas()[int(GetDir()) - 1].clear();
        return true;
    }
    bool EliminarSinDesactualizar(unsigned int n) override { return Eliminar(n); }
    bool LoadCampoObjeto(VCIdentificadorPrimario const &) override { return false; }
    VCFicha *LoadCampoObjeto(QString const &, VCIdentificadorPrimario &) override { return nullptr; }
    bool ExisteEnIndice(int) override { return false; }
    bool ExisteEnIndicesClaveUnica(QList<VCMapObjeto *> &) override { return false; }
    bool BuscaLeeKey(VCIdentificadorPrimario const &, char const *, int) override { return false; }
    bool CargarHistorico(VCIdentificadorPrimario const &, VCTabladir &, bool) override { return false; }

    // Finds the master by trying record numbers 1 to 10 until one matches the field, so masters
    // that a test adds must be among the first ten of their table.
    VCFicha *TicarMaestro(VCIdentificadorPrimario const &id) override
    {
        // A negative place means that the table has no such field, and must be tested before
        // IsEmpty uses it.
        const int nCampo = m_pRegistro->GetMapTabla()->LocalizaIdObjeto(EMITipoMapObjeto::Campo, id);
        VCFicha *pMaestro = nCampo < 0 || IsEmpty(nCampo) ? nullptr : GetFichaMaestro(id);
        for (unsigned int n = 1; pMaestro && n <= 10; n++) {
            if (pMaestro->Leer(n) && EsFichaMaestroDelCampo(nCampo, pMaestro))
                return pMaestro;
        }
        // If record 10 exists but doesn't match, it is still loaded here. Init removes it, so the
        // caller's master object doesn't show a wrong record.
        if (pMaestro)
            pMaestro->Init();
        return nullptr;
    }
    VCFicha *TicarMaestro(VCIdentificadorPrimario const &id, int) override { return TicarMaestro(id); }
    VCFicha *LockTicarMaestro(VCIdentificadorPrimario const &id, unsigned int) override { return TicarMaestro(id); }
    VCFicha *CrearFichaMaestro(VCIdentificadorPrimario const &id) override
    {
        VCMapObjeto const *pCampo = GetCampoByIDPrimario(m_pRegistro->GetMapTabla(), id);
        VCMapObjeto const *pEnlazada = pCampo && GetTipoCampoPuntero(pCampo) != EMITipoCampoPuntero::Ninguno ? GetMapTablaEnlazada(pCampo) : nullptr;
        return pEnlazada ? new FichaPrueba(pEnlazada) : nullptr;
    }

    QString Texto(int nCampo)
    {
        QString szTexto;
        GetCampo(nCampo, szTexto);
        return szTexto;
    }
    // Static and keyed by the address of the table: records outlive the FichaPrueba that added
    // them, until a test clears them.
    static inline QHash<VCMapObjeto const *, QList<QByteArray>> fichas;

private:
    // Tests only the range of the number, which makes the index GetDir() - 1 valid. It doesn't
    // look at whether the place was emptied.
    bool Existe() { return GetDir() && GetDir() <= unsigned(Fichas().size()); }
    // The hash operator creates an empty list at the first use of a table, so size() is 0 there.
    QList<QByteArray> &Fichas() { return fichas[m_pRegistro->GetMapTabla()]; }
};
