# Large pieces of memory come in large pages, and from the heap, where their neighbours share the page: a fifth of the start was
# spent on being given small ones.
export GLIBC_TUNABLES=glibc.malloc.hugetlb=1:glibc.malloc.mmap_threshold=67108864
