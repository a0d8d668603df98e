/*
 * Builds a sample solution in memory and offers two functions that turn item models into short
 * texts and paths for comparison. The constructor names the data and application boxes, then adds
 * the tables, the named objects, a form and two script files. The order matters: the form needs
 * pPedidos, and a pointer field needs the table it points to. Nombra, Hijo and Fichero return what
 * they have changed or created, so calls can be nested.
 */
#pragma once
#include "boxes/files/vcbankfile.h"
#include "catalogue/data/variable.h"
#include "catalogue/processes/funcion.h"
#include "libZeltBasica/catalogue/solucionprueba.h"
#include <QAbstractItemModel>
#include <QWidget>

// A small solution with one object of each kind that pickers and formulas can name. Orders point to
// customers, and customers to other customers.
struct TiendaPrueba : SolucionPrueba
{
    using ETipo = EMITipoMapObjeto;

    // Set by the constructor, for tests that need these objects directly.
    VCMapObjeto *pClientes, *pPedidos, *pFormulario;

    TiendaPrueba()
    {
        pDatos->m_szNombre = "Tienda datos";
        pDatos->m_szAlias = "DAT";
        pAplicacion->m_szNombre = "Tienda";
        pAplicacion->m_szAlias = "APP";
        CreaTablas();
        CreaNombres();
        pFormulario = Nombra(Nuevo(ETipo::Formulario, pPedidos), "PEDIDO", "Pedido");
        SetTipoVariable(Hijo(pFormulario, ETipo::Variable, "PLAZO", "Plazo"), EMITipoVariable::Booleano);
        // One script is in a subdirectory of the application box and the other at the root of the
        // data box, so both places are covered.
        Fichero(pAplicacion->m_bankDir.NewItemDir("js"), "util.js", "function doble(n) { return 2 * n; }\n");
        Fichero(&pDatos->m_bankDir, "base.js", "var base = 1;\n");
    }

    static VCMapObjeto *Nombra(VCMapObjeto *pObjeto, char const *pszID, char const *pszNombre = "")
    {
        pObjeto->SetIdentificador(VCIdentificadorPrimario(pszID), true);
        // The names contain accents, as in "Código", so they are read as UTF-8.
        pObjeto->SetNombre(QString::fromUtf8(pszNombre));
        return pObjeto;
    }
    static VCMapObjeto *Hijo(VCContenedorMapObjetos *pEn, ETipo eTipo, char const *pszID, char const *pszNombre = "")
    {
        return Nombra(pEn->NewObjeto(eTipo), pszID, pszNombre);
    }
    static VCBankFile *Fichero(VCBankDir *pEn, char const *pszNombre, QByteArray const &baContenido)
    {
        VCBankFile *pFichero = pEn->NewItemFile(pszNombre);
        pFichero->m_baContenido = baContenido;
        return pFichero;
    }

private:
    void CreaTablas()
    {
        // Campo creates the field with its type, and Nombra then adds the visible name.
        const auto campo = [](VCMapObjeto *pTabla, char const *pszID, char const *pszNombre, EMITipoCampo eTipo) {
            return Nombra(Campo(pTabla, pszID, eTipo), pszID, pszNombre);
        };
        pClientes = Hijo(pDatos, ETipo::Tabla, "CLIENTES", "Clientes");
        campo(pClientes, "ID", "Código", EMITipoCampo::Numerico);
        campo(pClientes, "NAME", "Nombre", EMITipoCampo::Alfa256);
        // The table points to itself, so a model that follows pointers can find MATRIZ below
        // MATRIZ without end. Code that walks such a tree needs a limit.
        Nombra(Puntero(pClientes, pClientes), "MATRIZ", "Empresa matriz");
        pPedidos = Hijo(pDatos, ETipo::Tabla, "PEDIDOS", "Pedidos");
        campo(pPedidos, "ID", "Número", EMITipoCampo::Numerico);
        campo(pPedidos, "FECHA", "Fecha", EMITipoCampo::Fecha);
        Nombra(Puntero(pPedidos, pClientes), "CLIENTE", "Cliente");
        VCMapObjeto *pEstado = campo(pPedidos, "ESTADO", "Estado", EMITipoCampo::Alfa256);
        // The link takes two properties: its kind and the full ID of the static table, which is
        // created in the same statement. The casts decide the integer type that SetDataPropiedad
        // receives.
        pEstado->SetDataPropiedad(FilaCampo::TipoDeEnlace, static_cast<signed char>(EMITipoCampoPuntero::Estatica));
        pEstado->SetDataPropiedad(FilaCampo::TablaEstaticaEnlazada, Hijo(pDatos, ETipo::TablaEstatica, "ESTADOS")->GetFullID());
        campo(pPedidos, "TOTAL", "Importe", EMITipoCampo::Numerico)->SetDataPropiedad(FilaCampo::Decimales, static_cast<unsigned char>(2));
        campo(pPedidos, "FOTO", "Foto", EMITipoCampo::Objeto);
        campo(pPedidos, "SECRETO", "Secreto", EMITipoCampo::Booleano)->SetEstilos(VCMapObjeto::Privado);
    }
    void CreaNombres()
    {
        Hijo(pDatos, ETipo::Constante, "IVA", "Tipo de IVA");
        SetTipoVariable(Hijo(pDatos, ETipo::Variable, "CIERRE", "Fecha de cierre"), EMITipoVariable::Fecha);
        VCMapObjeto *pFuncion = Hijo(pAplicacion, ETipo::Funcion, "DESCUENTO", "Descuento");
        // The parameter is a variable inside the function, referred to by its identifier. The
        // nested call creates the variable before the property is set.
        pFuncion->SetDataPropiedad(FilaFuncion::Parametro1, Hijo(pFuncion, ETipo::Variable, "BASE", "Base")->GetIdentificador());
        VCMapObjeto *pPesar = Hijo(Hijo(pAplicacion, ETipo::Dll, "BASCULA"), ETipo::DllFuncion, "PESAR");
        // PUERTO has no visible name while TARA has one, so both cases can be tested.
        Hijo(pPesar, ETipo::DllFuncionParam, "PUERTO");
        Hijo(pPesar, ETipo::DllFuncionParam, "TARA", "Tara");
    }
};

// Returns the first cells of the rows below padre, for instance "ID FECHA".
inline QString Filas(QAbstractItemModel const &model, QModelIndex const &padre = QModelIndex())
{
    QStringList textos;
    for (int n = 0; n < model.rowCount(padre); n++)
        textos.append(model.index(n, 0, padre).data().toString());
    return textos.join(' ');
}

// Returns the row at the end of a path such as "PEDIDOS/CLIENTE/NAME". Its parts are the beginnings of first cells.
inline QModelIndex Fila(QAbstractItemModel const &model, QString const &szSenda)
{
    // An invalid index stands for the root, so the first part is looked for among the top rows.
    QModelIndex fila;
    for (QString const &szTexto : szSenda.split('/')) {
        const QModelIndex primera = model.rowCount(fila) ? model.index(0, 0, fila) : QModelIndex();
        // The search covers the rows of one level from the top and takes the first match.
        // "CLIENTE" would therefore also find a row "CLIENTES". If the level is empty, primera is
        // invalid and nothing is found.
        fila = model.match(primera, Qt::DisplayRole, szTexto, 1, Qt::MatchStartsWith | Qt::MatchCaseSensitive).value(0);
        // Going on with an invalid index would look for the next part at the root again and could
        // return an unrelated row.
        if (!fila.isValid())
            break;
    }
    return fila;
}
