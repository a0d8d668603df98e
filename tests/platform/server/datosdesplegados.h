/*
 * Builds the map of a small customer table in the test's own registry and brings it to a server as
 * an image file. A test changes fields through Campo and then calls Despliega, which saves, writes
 * the image and runs the deploy command. Guarda alone makes a version that the server doesn't get
 * to see. The ServidorPrueba is held by reference, so it must still exist at each deployment.
 */
#pragma once
#include "boxes/historiatablas.h"
#include "boxes/registry/vcmapestibador.h"
#include "boxes/vcmapcajadatos.h"
#include "catalogue/dictionary/diccionario.h"
#include "catalogue/dictionary/tabla.h"
#include "ficheros.h"
#include "protocol/cargaskrtl.h"
#include "servidorprueba.h"

// A data box with one table, CLIENTES. Tests change the box and deploy new versions of it.
class DatosDesplegados
{
public:
    // These are positions for Campo, so they must follow the order in which the constructor
    // creates the fields.
    enum ECampo { Codigo, Nombre, Nif, Ciudad, Precio, Notas };
    // Likewise in the order of creation: PorPalabras, the last one, has the value 3.
    enum EIndice { PorCodigo, PorNombre, PorNif, PorPalabras };

    explicit DatosDesplegados(ServidorPrueba &servidor, QString const &szAlias = "DATOS")
        : m_pCaja(GetEstibador()->NewCajaDatos()), m_pClientes(m_pCaja->NewObjeto(EMITipoMapObjeto::Tabla)), m_servidor(servidor)
    {
        m_pCaja->m_szAlias = szAlias;
        m_pClientes->SetIdentificadorOnly(VCIdentificadorPrimario("CLIENTES"), false);
        SetTipoTabla(m_pClientes, EMITipoTabla::Maestro);
        SetLongitudCampo(CrearCampoCodigo(m_pClientes, EMIModoGenerarClaves::SiguienteAlUltimo), 3);
        CrearCampoNombre(m_pClientes);
        CrearCampo(m_pClientes, EMITipoCampo::Numerico, "NIF");
        SetLongitudCampo(CrearCampo(m_pClientes, EMITipoCampo::AlfaLatin1, "CIUDAD"), 12);
        CrearCampo(m_pClientes, EMITipoCampo::Numerico, "PRECIO")->SetDataPropiedad(FilaCampo::Decimales, static_cast<unsigned char>(2));
        CrearCampoObjeto(m_pClientes, EMITipoCampoObjeto::Texto, "NOTAS");
        SetLongitudCampo(Campo(Nif), 3);
        SetLongitudCampo(Campo(Precio), 3);
        CrearIndiceCodigo(m_pClientes);
        CrearIndiceNombre(m_pClientes);
        CrearParteIndiceCampoCompleto(CrearIndice(m_pClientes, EMITipoIndice::ClaveUnica), Campo(Nif));
        CrearParteIndiceCampoCompleto(CrearIndicePalabras(m_pClientes), Campo(Notas));
    }

    VCMapObjeto *Campo(int nCampo) const { return GetCampo(m_pClientes, nCampo); }
    bool Guarda()                            // like a save in the environment; doesn't deploy
    {
        // Counted first, so that AnotaHistoria gets the box with its new number.
        m_pCaja->m_nHistoria++;
        if (m_bConHistoria)
            AnotaHistoria(*m_pCaja);
        return true;
    }
    bool Despliega()                         // saves it and deploys it as the next version
    {
        // The number of saves goes up even if the rest fails. If the image can't be written, the
        // deploy command doesn't run.
        Guarda();
        return EscribeFichero(m_carpeta.filePath(m_pCaja->m_szID), ImagenKrtl(*m_pCaja))
            && m_servidor.Verbo({"deploy", m_pCaja->m_szAlias, m_carpeta.path()}) == 0;
    }

    // Must be declared before m_pClientes, which is created from it: members are initialized in
    // the order of their declaration.
    VCMapCajaDatos *const m_pCaja;           // owned by GetEstibador()
    VCMapObjeto *const m_pClientes;
    bool m_bConHistoria = true;              // false: saved by a version without lists of origins

private:
    ServidorPrueba &m_servidor;
    QTemporaryDir m_carpeta;
};
