<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCArbolProModel</name>
    <message>
        <source>Código</source>
        <translation>Code</translation>
    </message>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>No se han podido leer todas las fichas de %1</source>
        <translation>Not all records of %1 could be read</translation>
    </message>
</context>
<context>
    <name>VCCasilleroModel</name>
    <message>
        <source>...</source>
        <translation>...</translation>
    </message>
</context>
<context>
    <name>VCMultiVistaArbolProModel</name>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
</context>
<context>
    <name>VCMultiVistaWizard</name>
    <message>
        <source>&lt; &amp;Retroceder</source>
        <translation>&lt; &amp;Back</translation>
    </message>
    <message>
        <source>Siguiente &gt;</source>
        <translation>Next &gt;</translation>
    </message>
    <message>
        <source>&amp;Finalizar</source>
        <translation>&amp;Finish</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
</context>
<context>
    <name>VCNaveganteDlg</name>
    <message>
        <source>Por un esquema</source>
        <translation>By a diagram</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Objetos visuales</source>
        <translation>Views</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>maestros</source>
        <translation>masters</translation>
    </message>
    <message>
        <source>plurales de uno</source>
        <translation>details of one</translation>
    </message>
    <message>
        <source>plurales de todos</source>
        <translation>details of all</translation>
    </message>
    <message>
        <source>Navegante %1: %2</source>
        <translation>Navigator, %1: %2</translation>
    </message>
</context>
<context>
    <name>VCPVControlBlocFormularios</name>
    <message>
        <source>La ficha de %1 tiene cambios.
¿Desea realizar las modificaciones?</source>
        <translation>The %1 record has changes.
Do you want to save them?</translation>
    </message>
</context>
<context>
    <name>VCPVControlMultiPanel</name>
    <message>
        <source>La ficha ha sido modificada.
¿Desea guardar los cambios?</source>
        <translation>The record has been modified.
Do you want to save the changes?</translation>
    </message>
    <message>
        <source>Primer panel</source>
        <translation>First panel</translation>
    </message>
    <message>
        <source>Panel anterior</source>
        <translation>Previous panel</translation>
    </message>
    <message>
        <source>Panel siguiente</source>
        <translation>Next panel</translation>
    </message>
    <message>
        <source>Ultimo panel</source>
        <translation>Last panel</translation>
    </message>
    <message>
        <source>Lupa automática</source>
        <translation>Automatic filter</translation>
    </message>
    <message>
        <source>%1%</source>
        <translation>%1%</translation>
    </message>
    <message>
        <source>Ancho ítem:</source>
        <translation>Item width:</translation>
    </message>
    <message>
        <source>Alto ítem:</source>
        <translation>Item height:</translation>
    </message>
    <message>
        <source>%</source>
        <translation>%</translation>
    </message>
</context>
<context>
    <name>VCPVControlMultiVistaArbol</name>
    <message>
        <source>Ins</source>
        <translation>Ins</translation>
    </message>
    <message>
        <source>Ctrl+Ins</source>
        <translation>Ctrl+Ins</translation>
    </message>
</context>
</TS>
