<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCRejillaModel</name>
    <message>
        <source>...</source>
        <translation>...</translation>
    </message>
    <message>
        <source>%1</source>
        <translation>%1</translation>
    </message>
    <message>
        <source>Alta ficha %1</source>
        <translation>New record %1</translation>
    </message>
    <message>
        <source>Error al dar alta de ficha de: %1</source>
        <translation>The new record could not be added to: %1</translation>
    </message>
    <message>
        <source>Error al modificar ficha de: %1</source>
        <translation>The record could not be saved in: %1</translation>
    </message>
    <message>
        <source>La ficha de %1 está ocupada</source>
        <translation>Somebody else is using this record of %1</translation>
    </message>
    <message>
        <source>Ficha ocupada</source>
        <translation>Record in use</translation>
    </message>
</context>
<context>
    <name>VCPVControlRejilla</name>
    <message>
        <source>Ins</source>
        <translation>Ins</translation>
    </message>
    <message>
        <source>Del</source>
        <translation>Del</translation>
    </message>
    <message>
        <source>Shift+Ins</source>
        <translation>Shift+Ins</translation>
    </message>
    <message>
        <source>Shift+Enter</source>
        <translation>Shift+Enter</translation>
    </message>
    <message>
        <source>Shift+Return</source>
        <translation>Shift+Return</translation>
    </message>
    <message>
        <source>Shift+Del</source>
        <translation>Shift+Del</translation>
    </message>
    <message>
        <source>Copiando selección...</source>
        <translation>Copying the selection...</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
</context>
<context>
    <name>VCRejillaDlg</name>
    <message>
        <source>Cerrar</source>
        <translation>Close</translation>
    </message>
</context>
<context>
    <name>QItemDelegate</name>
    <message>
        <source>No</source>
        <translation>No</translation>
    </message>
    <message>
        <source>Si</source>
        <translation>Yes</translation>
    </message>
</context>
</TS>
