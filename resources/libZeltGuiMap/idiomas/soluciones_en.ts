<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="en_US" sourcelanguage="es">
<context>
    <name>VCDosDirModel</name>
    <message>
        <source>Nombre</source>
        <translation>Name</translation>
    </message>
    <message>
        <source>Directorio</source>
        <translation>Directory</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>Size</translation>
    </message>
    <message>
        <source>Fecha modificación</source>
        <translation>Modified</translation>
    </message>
    <message>
        <source>%1 KB</source>
        <translation>%1 KB</translation>
    </message>
</context>
<context>
    <name>VCDosDirSelectDlg</name>
    <message>
        <source>Carpetas del servidor</source>
        <translation>Server folders</translation>
    </message>
    <message>
        <source>Crear directorio</source>
        <translation>Create directory</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>OK</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>Cancel</translation>
    </message>
    <message>
        <source>Nuevo directorio</source>
        <translation>New directory</translation>
    </message>
    <message>
        <source>Escriba el nombre del directorio que desea crear en &apos;%1&apos;</source>
        <translation>Type the name of the directory to create in '%1'</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>New folder</translation>
    </message>
</context>
</TS>
