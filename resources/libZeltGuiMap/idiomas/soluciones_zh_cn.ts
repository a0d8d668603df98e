<?xml version="1.0" encoding="utf-8"?>
<!DOCTYPE TS>
<TS version="2.1" language="zh_CN" sourcelanguage="es">
<context>
    <name>VCDosDirModel</name>
    <message>
        <source>Nombre</source>
        <translation>名称</translation>
    </message>
    <message>
        <source>Directorio</source>
        <translation>目录</translation>
    </message>
    <message>
        <source>Tamaño</source>
        <translation>大小</translation>
    </message>
    <message>
        <source>Fecha modificación</source>
        <translation>修改日期</translation>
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
        <translation>服务器文件夹</translation>
    </message>
    <message>
        <source>Crear directorio</source>
        <translation>创建目录</translation>
    </message>
    <message>
        <source>Aceptar</source>
        <translation>确定</translation>
    </message>
    <message>
        <source>Cancelar</source>
        <translation>取消</translation>
    </message>
    <message>
        <source>Nuevo directorio</source>
        <translation>新建目录</translation>
    </message>
    <message>
        <source>Escriba el nombre del directorio que desea crear en &apos;%1&apos;</source>
        <translation>请输入要在“%1”中创建的目录名称</translation>
    </message>
    <message>
        <source>Nueva carpeta</source>
        <translation>新建文件夹</translation>
    </message>
</context>
</TS>
